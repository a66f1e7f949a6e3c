namespace com.game.module.Guide;

/// <summary>The finger that shows new players where to press.</summary>
public sealed partial class GuideView : Singleton<GuideView>
{
    public bool IsOpened { get; private set; }

    public void CloseView() => IsOpened = false;
}

public static partial class GuideScriptManager
{
    /// <summary>The present step cannot be passed over.</summary>
    public static bool Isforce { get; set; }
}
