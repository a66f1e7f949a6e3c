namespace com.game.module.ResourceFight;

/// <summary>A frame that runs round a ring of slots, slows down over the last eight, and stops on the prize.</summary>
public sealed class PrizeWheel(int slots)
{
    private const int FastTicks = 50, SlowSlots = 8;

    private int target, ticks, waited, slowMoves;

    /// <summary>Ticks to wait before the next move; none while it runs fast.</summary>
    private float? wait;

    /// <summary>Where the frame is. The next draw starts from there.</summary>
    public int Index { get; private set; }

    public bool IsEnd { get; private set; }

    private float Braking => (float)SlowSlots / (SlowSlots % slots + SlowSlots);

    public void Start(int prize)
    {
        target = prize;
        ticks = 0;
        waited = 0;
        slowMoves = 0;
        wait = null;
        IsEnd = false;
    }

    public void BeginSlow() => wait ??= Braking;

    public void Tick()
    {
        ticks++;
        if (wait != null)
        {
            if (wait > waited++) return;
            slowMoves++;
        }
        Index = (Index + 1) % slots;
        if (ticks > FastTicks && (Index + SlowSlots) % slots == target) BeginSlow();
        if (wait == null) return;
        if (Index == target && slowMoves >= SlowSlots) IsEnd = true;
        else
        {
            waited = 0;
            wait += Braking;
        }
    }
}
