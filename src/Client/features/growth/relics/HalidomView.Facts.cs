namespace com.game.module.Relics;

// What the chosen relic gives, and what its next cast takes.
public sealed partial class HalidomView
{
    private const string NameInk = "[9d7354]{0}[-]", ValueInk = "[5b3818]{0}[-]";
    private const int Tier = 150;

    [Child("middle/name")] private Label lab_name;
    [Child("middle/power")] private Label lab_power;
    [Child("middle/saying")] private SceneObject saying;
    [Child("middle/saying/word")] private Label lab_word;
    [Child("middle/saying/name")] private Label lab_speaker;
    [Child("right/attr/atts{0}", 5, From = 1)] private Label[] attributes;
    [Child("right/bonus")] private Label lab_bonus;
    [Child("right/des")] private Label lab_des;
    [Child("right/notHeld")] private SceneObject notHeld;
    [Child("right/casting")] private SceneObject casting;
    [Child("right/casting/level")] private Label lab_level;
    [Child("right/casting/last")] private SceneObject last;
    [Child("right/casting/next")] private SceneObject nextCast;
    [Child("right/casting/next/need")] private Label lab_need;
    [Child("right/casting/next/price")] private Label lab_price;
    [Child("right/casting/next/coin")] private Sprite coin;
    [Child("right/casting/next/btn_cast")] private Button btn_cast;
    [Child("right/casting/next/btn_cast/hhhd")] private SceneObject castDot;
    [Child("right/casting/next/btn_autoCast")] private Button btn_autoCast;

    /// <summary>A tier's last level counts to the rebirth before.</summary>
    public static string LevelText(int level) =>
        level <= Tier ? level + Word("HalidomView_900")
        : level % Tier == 0 ? level / Tier - 1 + Word("HalidomView_800")
        : level / Tier + Word("HalidomView_600") + level % Tier + Word("HalidomView_700");

    private static string Ink(bool isShort) => isShort ? "[FF001E]" : "[5b3818]";

    private void ChangeAtt(holyData relic)
    {
        var (row, values) = (relic.sysHoly, Mode.GetAttrs(relic.id, relic.lvl));
        foreach (var (i, label) in attributes.Index())
        {
            label.Object.SetActive(i < values.Length);
            if (i < values.Length) label.Text = VoUtils.RoleAttrFormat((int)values[i].key, values[i].val, true, true, false, ": ", NameInk, ValueInk, true);
        }
        lab_bonus.Text = row.using_att is [var attribute, var isShare, var value]
            ? Word("HalidomView_400") + VoUtils.RoleAttrFormat2((PropertyConst)attribute, (ushort)value, (int)isShare, true, NameInk, " +" + ValueInk)
                + Word("HalidomView_500")
            : "";
        lab_name.Text = row.name;
        lab_des.Text = row.des;
        lab_word.Text = row.word;
        lab_speaker.Text = row.name;
        saying.SetActive(!relic.have);
        notHeld.SetActive(!relic.have);
        casting.SetActive(relic.have);
        HolyAttr(values);
        ShowCasting(relic);
    }

    private void HolyAttr(PKeyValue[] values)
    {
        Dictionary<PropertyConst, int> attrDic = [];
        foreach (var one in values) GoodsConst.AddProperyDic(attrDic, (PropertyConst)one.key, (int)one.val);
        lab_power.Text = Word("HalidomView_1000") + GoodsConst.CalcFightPoint(attrDic, VoUtils.getAttType(MeVo.instance.job), MeVo.instance.Level);
    }

    private void ShowCasting(holyData relic)
    {
        var next = HalidomMode.CastRow(relic.id, relic.lvl + 1);
        lab_level.Text = $"{relic.lvl}";
        last.SetActive(next == null);
        nextCast.SetActive(next != null);
        if (next == null) return;
        lab_need.Text = Ink(MeVo.instance.Level < next.lvl) + LevelText(next.lvl);
        lab_price.Text = Ink(MeVo.instance.gold < (ulong)next.goods[1]) + next.goods[1];
        coin.SetItemIcon(BaseDataMgr.instance.getGoodsVo((uint)next.goods[0])?.icon ?? 0);
        castDot.SetActive(HalidomMode.IsWorthCasting(relic.id, relic.lvl));
    }
}
