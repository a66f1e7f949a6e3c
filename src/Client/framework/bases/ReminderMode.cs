namespace com.game.Public.core;

/// <summary>A mode whose hint mark takes a while to work out.</summary>
public abstract class ReminderMode<T> : BaseMode<T> where T : ReminderMode<T>, new()
{
    private Reminder Reminder => field ??= new(this, HasReminder);

    /// <summary>It follows by itself whatever speaks. Set it when something else has changed.</summary>
    public virtual bool NeedReCheckTips { get => Reminder.IsStale; set => Reminder.IsStale = value; }

    public override bool ShowTips => Reminder.IsLit;

    protected abstract bool HasReminder();
}
