/*
 * Applies a potion to the player's own record when it is picked up, by PickUp or by a tap through
 * BePicked. ShowMasterAddAttr reads the amount from the item's row, raises health or mana up to
 * its maximum and shows the gain over the hero.
 */
namespace com.world.bases;

// Potions heal whoever comes by.
public partial class DropGoodsController
{
    private const int Share = 2, LabelSize = 32, UpAndAway = 4;
    private const float TenThousandths = 10000;
    private const byte Gain = 1, OfHealth = 2;

    public void pickUpMedicine()
    {
        // Set first, so that neither PickUp nor BePicked can use the potion a second time.
        isGetBox = true;
        ShowMasterAddAttr();
        Me?.Dispose();
        SoundMgr.Instance.PlayUIAudio("3024");
    }

    /// <summary>The item says how much, as a number or as a share of all that the player can have.</summary>
    public void ShowMasterAddAttr()
    {
        var vo = MeVo.instance;
        // The value must hold at least two numbers, kind and amount; otherwise nothing is healed,
        // though pickUpMedicine still removes the potion and plays its sound.
        if (StringUtils.GetStringToInt(BaseDataMgr.instance.getGoodsVo(goodsValue)?.value) is not [var kind, var amount, ..]) return;
        if (dropType == com.world.bases.consts.DisplayType.SUBTYPE_HP)
        {
            if (vo.isNouseHp()) return;
            var gain = AmountOf(vo.Hp);
            // The record stops at the maximum, while the number shown is the full gain.
            vo.CurHp = Math.Min(vo.CurHp + gain, vo.Hp);
            Show(HeadInfoItemType.HP, gain);
            if (MapParser.Instance.NeedSyn) BuffControl.Instance.BuffUpdateHpMp(OfHealth, 0, Gain, (uint)gain);
        }
        else if (!vo.isNouseMp())
        {
            var gain = AmountOf(vo.Mp);
            vo.CurMp = (uint)Math.Min(vo.CurMp + gain, vo.Mp);
            Show(HeadInfoItemType.MP, gain);
        }

        // A share is counted in ten-thousandths and rounded up: 5000 of a maximum of 9001 is
        // 4500.5 and gives 4501. Any other kind is taken as a plain number.
        ulong AmountOf(ulong all) => kind == Share ? (ulong)MathF.Ceiling(amount / TenThousandths * all) : (ulong)amount;
    }

    private static void Show(HeadInfoItemType type, ulong gain)
    {
        if (Hero is { Controller: not null } hero)
            HeadInfoItemManager.Instance.ShowHeadInfoByTarget(hero, type, $"+{gain}", 1, UpAndAway, 1, 1, LabelSize, isMe: false);
    }
}
