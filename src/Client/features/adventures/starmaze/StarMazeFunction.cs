namespace com.game.module.StarMaze;

/// <summary>Whoever has been through the maze today may sweep it instead.</summary>
internal sealed class StarMazeFunction() : NpcFunction(UIGuideConst.UI_STAR_MAZE_CHALLENGE)
{
    public override string Label => StarMazeMode.Instance.TodayPass ? Word("NpcFunctionView_100") : base.Label;

    public override void Click(uint npcId)
    {
        if (StarMazeMode.Instance.TodayPass) StarMazeControl.Instance.RequestSaoDang();
        else base.Click(npcId);
    }
}
