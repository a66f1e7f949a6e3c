namespace com.game.module.Advance;

/// <summary>All that <see cref="AdvancetipsView"/> knows of the track that has reached a stage.</summary>
public interface AdvancetipsMode
{
    /// <summary>Pairs of item and count.</summary>
    int[][] Rewards();

    string AdvanceName();

    /// <summary>Shows the new look.</summary>
    void LoadMode(ModelStage stage);

    void GetReward();

    uint GetZhanli();
}

/// <summary>It names and shows the stage reached, but the reward is that of the stage left.</summary>
public abstract class TrackAdvancetipsMode(IAdvanceTrack track, int left) : AdvancetipsMode
{
    public int Left => left;
    protected int Reached => left + 1;

    public int[][] Rewards() => track.StageAt(left)?.Rewards ?? [];
    public void GetReward() => track.Requests.Claim((byte)left);
    public virtual uint GetZhanli() => track.Power;

    public abstract string AdvanceName();
    public abstract void LoadMode(ModelStage stage);

    /// <param name="key">With the number of the stage reached.</param>
    protected string Title(string key) => Word(key, Reached).InQuality(track.StageAt(left)?.Color ?? GoodsConst.WHITE);
}
