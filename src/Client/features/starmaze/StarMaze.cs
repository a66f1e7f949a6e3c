/*
 * Keeps the wanted portal in StarMazeMode and sends the request to enter one through
 * StarMazeControl, which goes by its argument and not by Pos.
 */
namespace com.game.module.StarMaze;

public sealed partial class StarMazeMode : BaseMode<StarMazeMode>
{
    /// <summary>The portal to take; 0 for any.</summary>
    public int Pos { get; set; }
    [Unbuilt] public bool TodayPass { get; set; }
}

public sealed partial class StarMazeControl : BaseControl<StarMazeControl>
{
    /// <summary>
    /// The message carries a single byte, so pos must lie within 0 to 255.
    /// </summary>
    public void ReqStarMazeEnterPortal(int pos) => AppNet.gameNet.send(Module_74.write_74_2((byte)pos));
    [Unbuilt] public void RequestSaoDang() { }
}
