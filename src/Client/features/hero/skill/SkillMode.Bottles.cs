namespace com.game.module.Skill;

// The two bottles top the player up by themselves. They hold percents of a full bar, and are refilled from the bag, and the bag from the shop.
public sealed partial class SkillMode
{
    private const ulong BoughtAtOnce = 10;

    /// <summary>What this check has taken from each bottle.</summary>
    private readonly List<PKeyValue64> list = [];

    /// <summary>How many refills of each kind this check is going to buy.</summary>
    private ulong hp10, mp10;

    /// <summary>Once a second.</summary>
    public void CheckAutoEatHpMp()
    {
        list.Clear();
        hp10 = mp10 = 0; // what a full bag has put off may be wanted no more
        Sip(isHp: false);
        if (MapParser.Instance.MapVo is { is_blood: 1 }) Sip(isHp: true);
        if ((hp10 != 0 || mp10 != 0) && !IsBagFull) BuyGoods();
        HpMpFlowControl.Instance.RoleUseBottle(list);
    }

    public void NewAutoUseHpMp(bool isHp)
    {
        if (!MayDrink(isHp) || Bottle(isHp) is not { } bottle) return;
        var (small, large) = HpMpFlowMode.PotionsOf(bottle.type);
        if (HpMpFlowMode.Instance.Pour(bottle, small) || HpMpFlowMode.Instance.Pour(bottle, large)) return;
        var settings = SystemSettingMode.Instance;
        if (isHp) hp10 = settings.AutoBuyHp ? Affordable(PNpcShopGoodsHP()) : 0;
        else mp10 = settings.AutoBuyMp ? Affordable(PNpcShopGoodsMP()) : 0;
    }

    public PNpcShopGoods? PNpcShopGoodsHP() => ShopMode.Instance.Infos.Find(static entry => entry.goodsId == HpMpFlowMode.hpgoods1);

    public PNpcShopGoods? PNpcShopGoodsMP() => ShopMode.Instance.Infos.Find(static entry => entry.goodsId == HpMpFlowMode.mpgoods1);

    private static bool IsBagFull => GoodsMode.Instance.goodsPosDicCount >= GoodsMode.Instance.capacity;

    /// <summary>Health comes first. Of mana one refill is bought, if the diamonds would pay for it besides.</summary>
    public void BuyGoods()
    {
        var (health, mana) = (PNpcShopGoodsHP(), PNpcShopGoodsMP());
        if (hp10 != 0 && health != null) ShopControl.Instance.Buy(health.id, health.goodsId, (ushort)hp10);
        if (mp10 != 0 && mana is { price: > 0 } && Me.diamond + Me.bindingDiamond >= hp10 * (health?.price ?? 0) + mana.price)
            ShopControl.Instance.Buy(mana.id, mana.goodsId, 1);
        hp10 = mp10 = 0;
    }

    private static PBottle? Bottle(bool isHp) => HpMpFlowMode.Instance.GetRecoverInfo(isHp ? HpMpFlowMode.HpBottle : HpMpFlowMode.MpBottle);

    private void Sip(bool isHp)
    {
        if (Bottle(isHp) is not { } bottle || Me.isDie || Me.CurHp == 0) return;
        if (bottle.n > 0 && !(isHp ? Me.isNouseHp() : Me.isNouseMp())) Drink(bottle, isHp);
        if (bottle.n == 0) NewAutoUseHpMp(isHp);
    }

    private void Drink(PBottle bottle, bool isHp)
    {
        var (settings, bottles) = (SystemSettingMode.Instance, HpMpFlowMode.Instance);
        var (now, full, wanted, atOnce) = isHp
            ? (Me.CurHp, Me.Hp, settings.AutoEatHpPer, bottles.Hprecover)
            : (Me.CurMp, Me.Mp, settings.AutoEatMpPer, bottles.Mprecover);
        var aim = (ulong)(wanted * full);
        var gain = aim > now ? Math.Min((ulong)(atOnce * full), aim - now) : 0;
        if (gain == 0) return;
        if (isHp)
        {
            SkillControl.ShowChange(AppMap.Instance.me, HeadInfoItemType.HP, (long)gain);
            Me.CurHp += gain;
        }
        else Me.CurMp += (uint)gain;
        var percents = Math.Clamp((ulong)Math.Round((float)gain / full * 100), 1, bottle.n);
        bottle.n -= percents;
        list.Add(new() { key = bottle.type, val = percents });
    }

    private static ulong Affordable(PNpcShopGoods? entry) =>
        entry == null ? 0 : entry.price == 0 ? BoughtAtOnce : Math.Min(BoughtAtOnce, Me.gold / entry.price);
}
