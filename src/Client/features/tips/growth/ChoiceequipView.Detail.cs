namespace com.game.module.Tips;

// The chosen piece.
public sealed partial class ChoiceequipView
{
    /// <summary>The words before and after the stage that a piece asks for, by its type.</summary>
    private static readonly Dictionary<int, (string Before, string After)> Requirements = new()
    {
        [7] = ("WingEquipView_100", "WingEquipView_200"), [8] = ("WingEquipView_300", "WingEquipView_400"),
        [10] = ("WingEquipView_700", "WingEquipView_800"), [11] = ("WingEquipView_1600", "WingEquipView_800"),
        [12] = ("WingEquipView_1400", "WingEquipView_800"), [13] = ("WingEquipView_1500", "WingEquipView_800"),
    };

    [Child] private SceneObject detail;
    [Child("detail/icon")] private ItemContainer icon;
    [Child("detail/name")] private Label name;
    [Child("detail/need")] private Label need;
    [Child("detail/stars/{0}", 5)] private Sprite[] stars;
    [Child("detail/table")] private Table table;
    [Child("detail/table/base")] private Label baseAttr;
    [Child("detail/table/bonus")] private Grid bonuses;
    [Child("detail/table/bonus/{0}", 5)] private Label[] addattrs;
    [Child("detail/table/desc")] private Label desc;

    public void ShowEquip()
    {
        if (pgoods is not { } piece || Row(piece) is not { } row) return;
        action.Text = Word(IsWorn(piece) ? "ChoiceequipView_200" : "ChoiceequipView_100");
        stars.Light(piece.star);
        name.Text = row.name.InQuality(row.color);
        need.Text = Requirements.TryGetValue(row.type, out var words) ? Word(words.Before) + row.grade + Word(words.After) : "";
        desc.Text = row.desc;
        icon.ShowKind(piece.goodsId);

        var (type, flag, value) = MainAttribute(piece, row);
        baseAttr.Text = Line(value);
        foreach (var (i, bonus) in addattrs.Index())
        {
            bonus.Text = Line(value / 5);
            bonus.Object.SetActive(i < piece.star);
        }
        bonuses.Reposition();
        table.Reposition();

        string Line(uint amount) => $"[9d7354]{PlayerConst.getPropertyNameById((PropertyConst)type, false)}：[09c600]{VoUtils.GetAttrValue(type, flag, amount)}[-]";
    }

    private static (uint Type, uint Flag, uint Value) MainAttribute(PGoods piece, SysEquipVo row)
    {
        if (row.extra_attr is [[var type, var flag, not 0 and var value], ..]) return (type, flag, value);
        var last = GoodsConst.GetEquipProperty(piece).LastOrDefault(static attribute => attribute.Value >= 1);
        return ((uint)last.Key, 0, (uint)last.Value);
    }
}
