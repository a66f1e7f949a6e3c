namespace com.game.Public.UICommon;

/// <summary>A strip begins to move to a place, or has been stopped.</summary>
public sealed record DragXPostion(float x, bool moved);
