namespace com.game.module.BossBook;

/// <summary>A card: what it gives now and next, and its fragments, or the way to them.</summary>
[InTemplate(BossBookDetailView.Template, "list/grid/item")]
public sealed partial class BossBookDetailItem : ListRow
{
    /// <summary>At the top level there is no next one, and the present one moves down into the middle.</summary>
    private const float LowerAtTop = 25;

    [Child("btn_get")] private Button btn;
    [Child] private Button btn_up;
    [Child("curLvLabel")] private SceneObject curLvLabelGo;
    [Child("curLvAttr")] private SceneObject curAttrGo;

    private SysBossCard? vo;
    private float usualHeight;

    private static BossBookMode Mode => BossBookMode.Instance;

    public void UpdateView(uint bossId, List<PBossHandbook>? info)
    {
        if ((vo = BossBookMode.Card(bossId)) is not { } card) return;
        var level = Mode.GetBookLvlById(bossId);
        var isBelowTop = !Mode.IsMaxLevel(card);
        var isMeet = Mode.IsFullToUp(bossId);
        Icon("head/icon", $"{card.icon}");
        Text("name", ColorUtils.GetEquipColor((int)card.color, card.name));
        Text("curLvLabel/value", level);
        Text("curLvAttr/value", LinesAt(level));
        Show("maxLv", !isBelowTop);
        Show("hhhd", isMeet);
        btn_up.Object.SetActive(isMeet);
        btn.Object.SetActive(isBelowTop && !isMeet);
        foreach (var group in (string[])["count", "nextLvLabel", "nextLvAttr"]) Show(group, isBelowTop);
        foreach (var group in (SceneObject[])[curLvLabelGo, curAttrGo])
            group.Transform.LocalPosition = group.Transform.LocalPosition with { Y = isBelowTop ? usualHeight : usualHeight - LowerAtTop };
        if (!isBelowTop) return;

        Text("nextLvLabel/value", level + 1);
        Text("nextLvAttr/value", LinesAt(level + 1));
        Text("count/value", $"{(info?.FindLast(record => record.id == bossId)?.num ?? 0) + BossBookMode.InBag(card)}/{card.number[level]}");

        string LinesAt(uint lvl) => Mode.GetAttrProStr(card.att, lvl, "  ", ColorConst.Color1_format, ColorConst.WHITE_FORMAT).TrimEnd();
    }

    public void OnBtnUpClick(SceneObject? go)
    {
        if (vo != null && Mode.IsFullToUp(vo.id)) Mode.request87_2(vo.id);
    }

    /// <summary>Walks to where the fragments are found, and begins to fight there.</summary>
    public void OnBtnClick(SceneObject? go)
    {
        if (vo?.guild is not [[var map, var x, var y, ..], ..]) return;
        MapMode.LeaveFor(() =>
        {
            BossBookView.Existing?.CloseView();
            BossBookDetailView.Existing?.CloseView();
            AutoRoad.moveTo(new RunPathVo(map, x, y) { atEnd = static _ => AppMap.HeroAi?.FightBoss() });
        });
    }

    protected override void Init()
    {
        btn_up.onClick = OnBtnUpClick;
        btn.onClick = OnBtnClick;
        usualHeight = curLvLabelGo.Transform.LocalPosition.Y;
    }
}
