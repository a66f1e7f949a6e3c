namespace com.game.module.Battle;

/// <summary>A panel that a feature hangs into the screen of a fight. Most derive from <see cref="BattlePanel{T}"/>.</summary>
public interface BattleViewNode : IView
{
    /// <summary>Asked whenever that screen opens. On a map of its own the panel opens itself and says so.</summary>
    bool TryOpen(BattleView battle);
}

/// <summary>While it is open, such a panel hears the map's time every second.</summary>
public interface IShowsTimeLeft
{
    void UpdateTime(int lefttime);
}

/// <summary>The panel of a dungeon that counts one thing, see <see cref="DropTallies"/>.</summary>
public interface IShowsTotal
{
    void UpdateInfo(int num);
}

/// <summary>The panel of a dungeon that counts several.</summary>
public interface IShowsTotals
{
    void UpdateInfo(int type, uint num);
}

/// <summary>What becomes of the top area of the fight's screen while a panel is up. The last panel that opens decides.</summary>
public enum TopArea { Untouched, Kept, Replaced }

/// <summary>The usual panel of a fight: it is open on its own maps and closed on all others.</summary>
public abstract class BattlePanel<T> : BaseView<T>, BattleViewNode where T : BattlePanel<T>, new()
{
    public override bool IsCloseCantrol => false;
    public override bool waiting => false;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    protected abstract bool IsItsMap { get; }
    protected virtual TopArea TopArea => TopArea.Untouched;

    public virtual bool TryOpen(BattleView battle)
    {
        if (!IsItsMap)
        {
            if (IsOpened) CloseView();
            return false;
        }
        if (TopArea == TopArea.Kept) battle.OpenTopView();
        else if (TopArea == TopArea.Replaced) battle.CloseTopView(false);
        OpenView();
        return true;
    }

    /// <summary>Slides a panel's "container" in from the left edge, or out to make room for the menu.</summary>
    protected void Slide(bool isIn, float awayX = -250, float homeX = 0, string path = "container")
    {
        const float seconds = 0.5f;
        if (FindChild(path) is not { } part) return;
        var away = part.Transform.LocalPosition with { X = awayX };
        var home = part.Transform.LocalPosition with { X = homeX };
        TweenUtils.AddTweenPositionComponent(part, isIn ? away : home, isIn ? home : away, seconds, true);
    }
}
