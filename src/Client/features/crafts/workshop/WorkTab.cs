using System.Collections;

namespace com.game.module.Workshop;

/// <summary>A craft on a page of another window's template.</summary>
public abstract class WorkTab<T> : BaseView<T> where T : WorkTab<T>, new()
{
    protected static void Say(string key) => MessageManager.Show(Word(key));
}

/// <summary>A craft that works on the place chosen in the column of worn pieces beside it.</summary>
public abstract class PlaceTab<T> : WorkTab<T> where T : PlaceTab<T>, new()
{
    public override void RegisterUpdateHandler() => SimpleEquipList.Follow(WhileOpen, OnChosen);

    protected abstract void OnChosen(PEquipPos? place, PGoods? worn);

    protected override void HandleBeforeCloseView()
    {
        if (SimpleEquipList.Existing is { } column && column.GetParentPanel() == gameObject) column.CloseView();
    }

    /// <summary>The piece that the player was sent here for; the column forgets it when it opens.</summary>
    protected static PGoods? SentFor => WornPlaces.Pieces.Find(static worn => worn.pos == SimpleEquipList.preSelectPos);

    /// <summary>Works on the first piece that can go on, unless the player came for another. If none can, the present one stays.</summary>
    protected void ChoosePiece(Func<PEquipPos?, PGoods, bool> canGoOn, PGoods? present)
    {
        var pieces = WornPlaces.Pieces;
        if ((SentFor ?? pieces.Find(worn => canGoOn(WornPlaces.Of(worn), worn)) ?? present ?? pieces.FirstOrDefault()) is not { } next) return;
        PointAt(next.pos);
        OnChosen(WornPlaces.Of(next), next);
    }

    /// <summary>
    /// After a step, when no second press of a double click can come any more: it would pay for the next piece. Who has turned to another
    /// piece meanwhile is left there.
    /// </summary>
    protected void Later(Action moveOn)
    {
        var place = SimpleEquipList.curSelectPos;
        WhileOpen.Run(moveOn, MoveOn());

        IEnumerator MoveOn()
        {
            yield return Wait.Seconds(UIEvents.DoubleClickSeconds);
            if (SimpleEquipList.curSelectPos == place) moveOn();
        }
    }

    /// <summary>Puts the column's frame on a place, as soon as there is a column.</summary>
    protected static void PointAt(byte place)
    {
        SimpleEquipList.curSelectPos = place;
        if (SimpleEquipList.Existing is { gameObject: not null } column) column.UpdateCurSelectPos();
        else SimpleEquipList.preSelectPos = place;
    }
}
