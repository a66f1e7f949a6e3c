using System.Numerics;

namespace com.game.module.Polish;

// Five rows of what a slot has and what it could have, with their locks, and which of the two is worth more.
public sealed partial class PolishView
{
    private const int attributeNum = 5;

    [Child("left/equipInfo/attribute/xilian/lock{0}", attributeNum)] private SceneObject[] rowObjects;
    [Child("left/equipInfo/attribute/xilian/zhiyin")] private SceneObject m_zhiyinObj;
    [Child("left/equipInfo/attribute/xilian/none")] private SceneObject untouched;
    [Child("left/equipInfo/attribute/lab_fight1")] private Label lab_fight1;
    [Child("left/equipInfo/attribute/lab_fight2")] private Label lab_fight2;
    [Child("left/equipInfo/attribute/lab_fight2/spr_jiantou")] private Sprite spr_jiantou;
    [Child("left/equipInfo/attribute/lab_fight2/fight")] private Label fightCaption;
    private PolishAttributeObj[] attrObjs = [];

    private Dictionary<PropertyConst, int> Present => Sum(static row => row.Attribute1);
    private Dictionary<PropertyConst, int> Waiting => Sum(static row => row.Attribute2);

    private int attrLockNum => attrObjs.Count(static row => row.isLock);

    /// <summary>The result that waits has an attribute of the highest star that the slot does not have.</summary>
    private bool HasNewTopAttribute
    {
        get
        {
            var present = attrObjs.Select(static row => row.Attribute1).ToList();
            return attrObjs.Any(row => row.Attribute2 is { star: PolishMode.TopStar } top && !present.Remove(top));
        }
    }

    public void ClearLock()
    {
        foreach (var row in attrObjs) row.isLock = false;
    }

    /// <summary>One row always stays free, and the locked ones gather at the top.</summary>
    public void SetLockState(PolishAttributeObj row)
    {
        row.isLock = !row.isLock && attrLockNum < attributeNum - 1;
        for (var i = attributeNum - 1; i >= 0; i--)
        {
            if (attrObjs[i] is not { isLock: true } lower || attrObjs.Take(i).FirstOrDefault(static above => !above.isLock) is not { } upper) continue;
            (upper.Attribute1, lower.Attribute1) = (lower.Attribute1, upper.Attribute1);
            upper.isLock = true;
            lower.isLock = false;
        }
        UpdateItemCount();
    }

    public void showEuqipInfo()
    {
        ShowSide();
        if (GetCurSlot() is not { } slot) return;
        ShowPresent([.. slot.polish.Take(attributeNum).Select(PolishMode.Attribute).OfType<SysPolishVo>()]);
        foreach (var (index, row) in attrObjs.Index()) row.Attribute2 = PolishMode.Attribute(slot.polishTmp.ElementAtOrDefault(index));
        if (AutoPolish && attrObjs.Skip(attrLockNum).Any(static row => row.Attribute2?.color >= Mode.autoSelectStar)) AutoPolish = false;
        untouched.SetActive(attrObjs.All(static row => row is { Attribute1: null, Attribute2: null }));
        m_zhiyinObj.SetActive(slot.polish.ElementAtOrDefault(attributeNum - 1) != 0);
        UpdateItemCount();
        Compare(CalcFight(Present), Waiting);
        btn_DoPolish.Object.SetActive(m_CurSlot > 1);
        btn_UpPolish.Object.SetActive(m_CurSlot < Slots.Count);
        lab_lvltxt.Text = m_CurSlot == 1 ? Word("PolishView_3100") : Word("PolishView_2200", m_CurSlot - 1);
    }

    /// <summary>As the hero's power counts it: a rate is worth more with each level.</summary>
    public uint CalcFight(Dictionary<PropertyConst, int> attributes) =>
        GoodsConst.CalcFightPoint(attributes, VoUtils.getAttType(MeVo.instance.job), MeVo.instance.Level);

    private void InitRows() => attrObjs = Array.ConvertAll(rowObjects, row => new PolishAttributeObj(row, SetLockState));

    /// <summary>An attribute stays in the row where it was, in whatever order the server lists it: its lock is there.</summary>
    private void ShowPresent(List<SysPolishVo> present)
    {
        var free = attrObjs.Where(row => row.Attribute1 == null || !present.Remove(row.Attribute1)).ToList();
        foreach (var (index, row) in free.Index())
        {
            row.Attribute1 = present.ElementAtOrDefault(index);
            row.isLock = false;
        }
    }

    private Dictionary<PropertyConst, int> Sum(Func<PolishAttributeObj, SysPolishVo?> side) =>
        attrObjs.Select(side).OfType<SysPolishVo>().AggregateBy(static row => (PropertyConst)row.attr, 0, static (sum, row) => sum + (int)row.value).ToDictionary();

    private void Compare(uint now, Dictionary<PropertyConst, int> waiting)
    {
        lab_fight1.Text = $"{now}";
        lab_fight1.Object.SetActive(now != 0);
        lab_fight2.Object.SetActive(waiting.Count > 0);
        var then = CalcFight(waiting);
        var isWorse = then < now;
        lab_fight2.Text = isWorse ? ColorConst.RedText($"{then}") : ColorConst.GreenText($"{then}");
        fightCaption.Color = isWorse ? ColorConst.RED_COLOR : ColorConst.GREEN_COLOR;
        spr_jiantou.Object.SetActive(then != now);
        (spr_jiantou.SpriteName, spr_jiantou.Color, spr_jiantou.Width, spr_jiantou.Height) = isWorse
            ? ("zhiyin_1", ColorConst.RED_COLOR, 40, 25)
            : ("zhiyin", Color.White, 40, 54);
        spr_jiantou.Transform.LocalEuler = new Vector3(0, 0, isWorse ? -90 : 180); // the one points right, the other down
    }
}
