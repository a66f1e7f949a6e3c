namespace com.game.module.Digger;

/// <summary>A light that runs round a ring of slots, faster and faster, and then slows down so that it comes to rest on the goal.</summary>
public sealed class RunningLight(int slots, int goal)
{
    private const float FreeRun = 1.3f, Quickening = 0.025f, Quickest = 0.01f, Slowest = 0.3f;

    /// <summary>With no more steps than these to the goal, there is no room to slow down in this lap.</summary>
    private const int TooNear = 10;

    private enum Phase { Free, LapToGo, LastLap, AtRest }

    private Phase phase;
    private float interval = 0.12f, sinceStep, running;
    private int next, stepsLeft;

    /// <summary>-1 before the first step.</summary>
    public int Lit { get; private set; } = -1;

    public bool IsAtRest => phase == Phase.AtRest;

    public void Pass(float seconds)
    {
        if (IsAtRest) return;
        if (phase == Phase.Free && running > FreeRun) PlanStop();
        if (sinceStep > interval) Step();
        sinceStep += seconds;
        running += seconds;
    }

    private void PlanStop()
    {
        var distance = (goal - next + slots) % slots;
        (phase, stepsLeft) = distance > TooNear ? (Phase.LastLap, distance) : (Phase.LapToGo, distance == 0 ? 0 : distance + slots);
    }

    private void Step()
    {
        sinceStep = 0;
        interval = Math.Clamp(phase == Phase.Free ? interval - Quickening : Slowed(), Quickest, Slowest);
        if (phase != Phase.Free && next == goal) phase++;
        Lit = next;
        next = (next + 1) % slots;
    }

    private float Slowed()
    {
        if (stepsLeft >= 2) stepsLeft--;
        return stepsLeft switch
        {
            > 13 => Quickest,
            >= 5 => interval <= 0.02f ? interval + 0.01f : interval <= 0.15f ? interval + 0.02f : 0.15f,
            >= 2 => 0.18f,
            _ => 0.2f,
        };
    }
}
