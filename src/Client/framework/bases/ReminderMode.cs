namespace com.game.Public.core;

/// <summary>A mode whose hint mark takes a while to work out. The main screen asks all the time, so the answer is kept until something has changed.</summary>
public abstract class ReminderMode<T> : BaseMode<T> where T : ReminderMode<T>, new()
{
    private bool isStale = true, isLit;

    /// <summary>Set when something has changed.</summary>
    public virtual bool NeedReCheckTips { get => isStale; set => isStale = value; }

    public override bool ShowTips
    {
        get
        {
            if (isStale)
            {
                isLit = HasReminder();
                isStale = false;
            }
            return isLit;
        }
    }

    protected abstract bool HasReminder();
}
