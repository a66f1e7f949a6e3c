/*
 * Shows the souls of a place as buttons on the board, or a single soul when a tab works on one.
 * changeEquip and ShowAlone both empty the board with clearSouls and fill it through addSoul,
 * which reuses a hidden button of the same level before it makes one. Taking a soul out or putting
 * one on just sends a request through SoulStarControl and leaves the buttons as they are.
 */
namespace com.game.module.StarSoul;

// The board: the souls of a place, or the one that a tab works on.
public sealed partial class SoulStarView
{
    private const int Cells = 9, SmeltLevels = 5, MiddleCell = 5;

    [Child("bg/tile")] private SceneObject board;
    [Child("bg/tile/tile{0}", Cells, From = 1)] private Sprite[] sprites;
    [Child("soul")] private SceneObject buttons;
    [Child("soul_{0}", SmeltLevels, From = 1)] private SceneObject[] patterns;

    /// <summary>
    /// A button is in one of the two lists: curSouls while it is shown, soulPool while it is hidden
    /// and free for reuse.
    /// </summary>
    private readonly List<Soul_Button> curSouls = [], soulPool = [];
    private PEquipPos? equipPos;

    /// <param name="equipPos">None while the player wears nothing.</param>
    public void changeEquip(PEquipPos? equipPos)
    {
        clearSouls();
        this.equipPos = equipPos;
        // Materials chosen for the previous place do not count for this one, so the choice and its
        // full mark are reset together.
        isStrenFull = false;
        clearMaterials();
        foreach (var soul in equipPos?.equipStarSoul ?? []) addSoul(soul.pos, IconOf(soul.goodsId), soul.smeltLvl, soul.carveColor).id = soul.id;
    }

    /// <summary>
    /// Placement and level count from 1. A reused button still has the id of the soul it showed
    /// before, so a caller whose button will be tapped or dragged must set id, as changeEquip does.
    /// </summary>
    public Soul_Button addSoul(int pos, int icon, int level, byte carveColor)
    {
        var button = getSoulByLevel(level) ?? NewButton(level);
        button.SetActive(true);
        curSouls.Add(button);
        button.setPos(pos);
        button.setEffect(carveColor);
        // The sprite name joins icon and level: icon 12 at level 3 gives 12_3.
        button.setIcon($"{icon}_{level}");
        return button;
    }

    public void clearSouls()
    {
        foreach (var button in curSouls) button.SetActive(false);
        // The buttons must reach the pool before curSouls is cleared, or they would be lost to
        // reuse.
        soulPool.AddRange(curSouls);
        curSouls.Clear();
    }

    public Soul_Button? getSoulByLevel(int level)
    {
        var button = soulPool.Find(spare => spare.getLevel() == level);
        // Leaves the pool at once, so that two souls of the same level cannot get the same button.
        if (button != null) soulPool.Remove(button);
        return button;
    }

    /// <summary>Takes a soul out of the place.</summary>
    public void onSoulClick(uint id)
    {
        if (winType == WindowType.soulStar && equipPos != null) SoulStarControl.Instance.requestPutOn(false, equipPos.pos, id);
    }

    private static int IconOf(uint goodsId) => StarSoulFacts.RowOf(goodsId)?.icon ?? 0;

    private void ShowBoard(bool isShown)
    {
        board.SetActive(isShown);
        buttons.SetActive(isShown);
    }

    private void ShowAlone(PGoods? goods)
    {
        clearSouls();
        // A soul of level 5 goes to placement 5, a smaller one to placement 1; without a soul the
        // board stays empty.
        if (goods is { Soul: var soul }) addSoul(soul.smeltLvl == SmeltLevels ? MiddleCell : 1, IconOf(goods.goodsId), soul.smeltLvl, soul.carveColor);
    }

    /// <summary>The server chooses the cells.</summary>
    private void PutOn(PGoods soul)
    {
        // Room is checked for the soul's level before the server is asked. The message also
        // appears when there is no place at all.
        if (equipPos != null && Mode.HasRoom(equipPos, soul.Soul.smeltLvl)) SoulStarControl.Instance.requestPutOn(true, equipPos.pos, soul.id);
        else MessageManager.Show(Word("SoulStarView_300"));
    }

    private Soul_Button NewButton(int level)
    {
        // Level must be 1 to 5: it indexes the patterns before the switch below could fall back to
        // Soul_5.
        var copy = SceneObject.Copy(patterns[level - 1], buttons);
        Soul_Button button = level switch
        {
            1 => copy.Add<Soul_1>(), 2 => copy.Add<Soul_2>(), 3 => copy.Add<Soul_3>(), 4 => copy.Add<Soul_4>(), _ => copy.Add<Soul_5>(),
        };
        // A button is made only when the pool has none to fit, and both lists together hold those
        // made so far, so the number is new each time.
        copy.Name = $"button{curSouls.Count + soulPool.Count}";
        button.Init();
        button.onClick = showItemSudokuTips;
        button.onPress = onPress;
        return button;
    }

    private void showItemSudokuTips(SceneObject go)
    {
        var id = go.Get<Soul_Button>()!.id;
        if (winType != WindowType.soulStar || equipPos == null || Mode.GetPGoodsById(id, equipPos) is not { } soul) return;
        var tips = SoulStarTipsView.Instance;
        tips.SetItemView(SoulStartOpenFrom.sudoku);
        tips.SetItemId(id);
        tips.openViewByGoods(soul, 0, 0);
    }
}
