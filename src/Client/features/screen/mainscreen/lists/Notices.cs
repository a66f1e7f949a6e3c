namespace com.game.module.main;

/// <summary>News stands in a row at the foot; what could be improved waits in a list that the player opens.</summary>
public enum NoticePlace { Row, Bubble }

/// <summary>A row of <see cref="Notice"/>.</summary>
public sealed class NoticeAttribute(NoticePlace place) : DoorAttribute
{
    public NoticePlace Place => place;
}

/// <summary>A button that shows while a feature has something for the player. It is asked every two seconds.</summary>
public abstract class NoticeButton(Notice id) : Door<Notice, NoticeAttribute>(id)
{
    protected abstract override bool IsWanted { get; }

    internal bool IsDue => IsWanted;

    /// <summary>Each time that it is asked and shows: for one that tells of different things.</summary>
    protected internal virtual void Tick() { }
}

/// <summary>The notices of one place, in their order.</summary>
public sealed class Notices
{
    private readonly NoticeButton[] all;
    private readonly Grid grid;
    private readonly int most;

    /// <param name="own">Notices in the place of those that the features declare.</param>
    public Notices(NoticePlace place, Grid grid, int most, params NoticeButton[] own)
    {
        this.grid = grid;
        this.most = most;
        var declared = NoticeButton.Discover<NoticeButton>();
        foreach (var notice in own) declared[notice.Id] = notice;
        all = [.. declared.Values.Where(notice => notice.Row.Place == place).OrderBy(static notice => notice.Id)];
        foreach (var notice in all)
            notice.Bind(grid.Object.Find($"{notice.Id}") ?? throw new InvalidOperationException($"{grid.Name} has no {notice.Id}"), hasClass: true);
    }

    /// <summary>How many show.</summary>
    public int Count { get; private set; }

    public void Refresh()
    {
        Count = 0;
        foreach (var notice in all)
        {
            notice.Node!.SetActive(Count < most && notice.IsDue);
            if (!notice.IsShown) continue;
            Count++;
            notice.Tick();
        }
        grid.Reposition();
    }

    public void Hide()
    {
        Count = 0;
        foreach (var notice in all) notice.Node!.SetActive(false);
    }
}
