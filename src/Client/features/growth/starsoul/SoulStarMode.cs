/*
 * Keeps the player's loose star souls and applies what the server sends about loose and worn ones,
 * then tells listeners through DataUpdateWithParam. updateSoulList and deleteItems are registered
 * with FeatureStores and change the bag; the other update methods each take in one result, such as
 * a lock, a level, a rate or a new attribute. Where a result may concern a loose or a worn soul,
 * the bag is searched first. A change to what the bag holds ends in BagChanged, which filters
 * before it announces.
 */
namespace com.game.module.StarSoul;

/// <summary>The player's star souls: the loose ones in a bag of their own, and those that are set into the places of the outfit.</summary>
public sealed partial class SoulStarMode : BaseMode<SoulStarMode>
{
    public const int LeastStars = 4;
    /// <summary>
    /// Codes for DataUpdateWithParam. The type of the data belongs to the code:
    /// UPDATE_SOUL_STAR_LOCK carries the PGoods, UPDATE_SOUL_FUMO_SUCC an int,
    /// UPDATE_SOUL_CARVE_SUCC a bool and UPDATE_SOUL_AUTO_STOP a ushort, so a sender and its
    /// listeners have to change together.
    /// </summary>
    public const int
        UPDATE_SOUL_STAR_VIEW = 1,
        UPDATE_SOUL_STAR_EQUIP = 2,
        UPDATE_SOUL_STAR_BAG = 3,
        SOUL_STAR_STREN = 4,
        UPDATE_SOUL_STAR_LOCK = 5,
        ON_POP_TIP = 6,
        UPDATE_SOUL_AUTO_STOP = 7,
        UPDATE_SOUL_FUMO_SUCC = 8,
        UPDATE_SOUL_CARVE_SUCC = 9;

    /// <summary>
    /// PER_PAGE is also the number of slots that SoulStarView binds, so the window's layout must
    /// hold as many.
    /// </summary>
    public const int
        SOUL_STAR_MAX = 8,
        PER_PAGE = 12,
        FUMO_OPEN_LEVEL = 5,
        CARVE_OPEN_LEVEL = 5,
        SOUL_STAR_STREN_PRICE_RATE = 1000;

    public int CARVE_OPEN_STAR = 4;

    /// <summary>The most stars and the highest smelt level of what "choose all" feeds to a place.</summary>
    public byte StarStrenStarSelect = 1, StarStrenLevelSelect = 1;

    /// <summary>Meanwhile a soul that changes keeps its slot.</summary>
    public bool isOpenRefineView;

    /// <summary>The whole bag; none until the server has listed it.</summary>
    private List<PGoods>? listNotFilter;

    [At(Moment.Ready)]
    private static void KeepStore() =>
        FeatureStores.Keep(FeatureStore.SoulStarMode, static goods => Instance.updateSoulList(goods), static ids => Instance.deleteItems(ids));

    public void updateSoulList(List<PGoods> goods)
    {
        // The first list becomes the bag itself and no gain is shown for it; later lists hold
        // changes and are merged soul by soul.
        if (listNotFilter == null) listNotFilter = goods;
        else
        {
            foreach (var soul in goods) Merge(listNotFilter, soul);
            GetItemView.Instance.OpenView();
        }
        // While the refine tab is open the sort is only noted as due, so that the soul being
        // worked on does not jump to another slot.
        if (isOpenRefineView) sortChanged = true;
        else sortSoulList();
        BagChanged();
    }

    public void deleteItems(List<uint> ids)
    {
        if (listNotFilter == null) return;
        listNotFilter.RemoveAll(soul => ids.Contains(soul.id));
        BagChanged();
    }

    public void updateSoulStarLock(uint id, bool isLock)
    {
        // Looks in the bag alone; an id that is not there changes nothing and is not announced.
        if (With(id, listNotFilter) is not { } soul) return;
        soul.Soul.isLocked = isLock;
        DataUpdateWithParam(UPDATE_SOUL_STAR_LOCK, soul);
    }

    public void updateEquip()
    {
        clearEquipInfos();
        DataUpdateWithParam(UPDATE_SOUL_STAR_EQUIP, null);
    }

    public void updateSoulStarLevel(SmeltStarSoulStrenMsg_14_54 reply)
    {
        if (RoleMode.Instance.GetEquipPos(reply.pos) is not { } place) return;
        // Level and experience are the new totals and replace the old ones; nothing is added up
        // here.
        place.starSoulLvl = reply.lvl;
        place.starSoulExp = reply.exp;
        DataUpdateWithParam(UPDATE_SOUL_STAR_VIEW, null);
    }

    public void updateAddRate(uint id, uint addRate, bool findFromEquip)
    {
        var loose = With(id, listNotFilter);
        // A worn soul is considered only when findFromEquip is set. Its rate is written twice, to
        // the entry in equipSoulsFumo and, by updateEquipsoulRate, to the record in its place, so
        // that both agree.
        if ((loose ?? (findFromEquip ? With(id, equipSoulsFumo) : null)) is not { } soul) return;
        if (loose == null) updateEquipsoulRate(id, addRate);
        soul.Soul.proAdd = addRate;
        DataUpdateWithParam(UPDATE_SOUL_STAR_BAG, null);
    }

    public void updateEquipsoulRate(uint id, uint rate)
    {
        foreach (var place in getEquipPos()) place.equipStarSoul.Find(soul => soul.id == id)?.proAdd = rate;
    }

    public void updateAutoStor(ushort code) => DataUpdateWithParam(UPDATE_SOUL_AUTO_STOP, code);

    /// <param name="pos">Which of the soul's attributes has been replaced, from 1.</param>
    public void updateFumoSucc(uint id, byte pos, List<PEquipAppraise> newAttr)
    {
        if ((With(id, listNotFilter) ?? With(id, equipSoulsFumo)) is not { } soul) return;
        // The position counts from 1, so 2 replaces smeltAttr[1]. A position out of range or an
        // empty newAttr leaves the attributes alone, but the result is still announced.
        if (pos >= 1 && pos <= soul.Soul.smeltAttr.Count && newAttr is [var fresh, ..]) soul.Soul.smeltAttr[pos - 1] = fresh;
        DataUpdateWithParam(UPDATE_SOUL_FUMO_SUCC, (int)pos);
        // Success takes the added rate back to 0, for a worn soul too, and this call also
        // announces the bag.
        updateAddRate(id, 0, true);
    }

    /// <param name="carveColor">0 when the carving has changed nothing.</param>
    public void updateCarveSucc(uint id, byte carveColor)
    {
        if ((With(id, listNotFilter) ?? With(id, equipCarveSouls)) is not { } soul) return;
        // With 0 the old colour stays and listeners get false.
        if (carveColor != 0) soul.Soul.carveColor = carveColor;
        DataUpdateWithParam(UPDATE_SOUL_CARVE_SUCC, carveColor != 0);
    }

    private static PGoods? With(uint id, List<PGoods>? souls) => souls?.Find(soul => soul.id == id);

    /// <summary>
    /// The count that arrives is the new total, not a difference. If the bag has 3 and 5 arrive, 2
    /// are shown as gained and the entry then holds 5; a count of 0 removes the entry.
    /// </summary>
    private static void Merge(List<PGoods> bag, PGoods soul)
    {
        var index = bag.FindIndex(known => known.id == soul.id);
        var gained = soul.count - (index < 0 ? 0 : bag[index].count);
        // A known soul gets a separate PGoods for the display, since the arriving one carries the
        // total and goes into the bag.
        if (gained > 0) GetItemView.Instance.SetPGoods(index < 0 ? soul : new PGoods { goodsId = soul.goodsId, count = (ushort)gained, starSoul = soul.starSoul });
        if (index >= 0) bag.RemoveAt(index);
        // A known soul returns to the index it had, which keeps its slot when no sort follows; a
        // new one goes to the end.
        if (soul.count != 0) bag.Insert(index < 0 ? bag.Count : index, soul);
    }

    private void BagChanged()
    {
        // Filtering comes first because the view reads its pages again as soon as it hears of the
        // change.
        FilterSoulList();
        DataUpdateWithParam(UPDATE_SOUL_STAR_BAG, null);
    }
}
