namespace com.game.module.Battle;

/// <summary>A card at the left edge of a fight: an arrow folds it away, and it slides out for the menu if <see cref="MenuFollowers"/> lists it.</summary>
public abstract class FoldingPanel<T> : BattlePanel<T>, IFollowsMenu where T : FoldingPanel<T>, new()
{
    /// <summary>Where the widgets of a card lie that is made of the piece "dungeon-panel".</summary>
    protected const string Body = "container/container/";

    private bool isOpen = true;

    protected override TopArea TopArea => TopArea.Replaced;

    /// <summary>What folds away, and the arrow that does it. The piece "folding-card" has ("container", "btnLeft").</summary>
    protected virtual (string Card, string Arrow) Fold => ("container/container", "container/btnLeft");

    public virtual void SetActive(bool active) => Slide(active);

    protected override void Init()
    {
        var (card, arrow) = (FindChild(Fold.Card)!, FindInChild<Button>(Fold.Arrow)!);
        arrow.onClick = _ => FunctionMenuSwitch(card, ref isOpen, arrow.Object);
    }
}
