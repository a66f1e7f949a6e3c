namespace com.game.module.Battle;

/// <summary>A button for one kind of potion. The bottles have taken over from these, so they stay hidden; a script may show the one for health.</summary>
[InTemplate(BattleView.Template, "skillbtns/container/jineng/btn_MP")]
public sealed partial class BattleMpBottle(uint goodId) : SimpleView
{
    public const uint HealthPotion = 100136, AngerPotion = 100135;

    [Child("CD")] private CooldownDial cooldown;
    [Child("item/icon")] private Sprite icon;
    [Child("item/num")] private Label itemNum;

    private SysItemVo? Item => BaseDataMgr.instance.Find<SysItemVo>(goodId);

    private int Count => GoodsMode.Instance.getGoodsCountInBag(goodId);

    protected override void Init() => FindInChild<Button>()!.onClick = OnUseMp;

    protected override void OnRegiest()
    {
        if (Item is { } item) icon.SpriteName = $"{item.icon}";
    }

    protected override void Fill() => UpdateNum();

    public void UpdateNum() => itemNum.Text = $"{Count}";

    public void OnUseMp(SceneObject go) => UseSunMedicine();

    public void UseSunMedicine()
    {
        var me = MeVo.instance;
        if (BaseDataMgr.instance.GetMapVo(me.mapId)?.is_blood != 1) MessageManager.Show(Word("BattleMpBottle_300"));
        else if (SkillMode.Instance.IsUseEatCDByGoodsID(goodId)) return;
        else if (goodId == HealthPotion && me.CurHp >= me.Hp) MessageManager.Show(Word("BattleMpBottle_400"));
        else if (Count == 0 || GoodsMode.Instance.GetPGoodsByGoodsId(goodId) is not { } potion) MessageManager.Show(Word("BattleMpBottle_500", Item?.name));
        else
        {
            GoodsControl.Instance.UseGoods(potion.id);
            GoodsControl.Instance.CopyUseGoods(potion.id, goodId);
            SkillMode.Instance.SetUseEatCDByGoodsID(goodId);
        }
    }

    /// <summary>For whoever shows the button to call at each step.</summary>
    public void UpdateCD()
    {
        var left = SkillMode.Instance.GetUseEatCDByGoodsID(goodId);
        if (left > 0) cooldown.Show(SkillMode.Instance.GetUseEatCDRateByGoodsID(goodId), (int)left);
        else cooldown.Show(0);
    }
}
