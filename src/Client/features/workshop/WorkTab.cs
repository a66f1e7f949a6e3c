namespace com.game.module.Workshop;

/// <summary>A craft on a page of another window's template.</summary>
public abstract class WorkTab<T> : BaseView<T> where T : WorkTab<T>, new()
{
    protected static MeVo Me => MeVo.instance;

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

    /// <summary>Puts the column's frame on a place: now, and when it opens next.</summary>
    protected static void PointAt(byte place)
    {
        SimpleEquipList.curSelectPos = SimpleEquipList.preSelectPos = place;
        SimpleEquipList.Existing?.UpdateCurSelectPos();
    }

    protected static void UpdateArrows() => SimpleEquipList.Existing?.UpdateUpTip();
}
