namespace com.world.bases;

/// <summary>Lets something happen at once, and from then on no more often than every so many seconds of game time.</summary>
public struct Every(float seconds)
{
    private double next;

    public bool IsDue()
    {
        if (Clock.Time < next) return false;
        next = Clock.Time + seconds;
        return true;
    }
}
