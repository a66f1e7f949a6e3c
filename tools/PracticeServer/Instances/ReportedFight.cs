namespace Lanternvale.PracticeServer.Map;

/// <summary>The client plays the opponent and says who has won. After that nothing is left to do here.</summary>
public abstract class ReportedFight : Instance
{
    protected ReportedFight(World world, uint map) : base(world, map) => Waves = [];

    public bool IsSettled { get; set; }

    public override bool IsDecided => IsSettled || base.IsDecided;

    public override bool OutlastsLink => !IsSettled;

    protected override void OnTimeUp()
    {
        if (!IsSettled) base.OnTimeUp();
    }
}
