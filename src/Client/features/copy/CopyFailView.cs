namespace com.game.module.Copy;

/// <summary>Tells how a dungeon was lost.</summary>
[Unbuilt]
public sealed partial class CopyFailView : BaseView<CopyFailView>
{
    public int reason { get; private set; }

    public int remaindReliveCount { get; private set; }

    public void show(int reason, int remaindReliveCount) => (this.reason, this.remaindReliveCount) = (reason, remaindReliveCount);
}
