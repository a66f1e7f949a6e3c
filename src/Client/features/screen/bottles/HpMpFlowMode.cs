namespace com.game.module.Bottles;

/// <summary>The bottles of health and mana. They hold percents of a full bar; the skills' mode drinks from them.</summary>
public sealed partial class HpMpFlowMode : BaseMode<HpMpFlowMode>
{
    public const int UPDATE_CODE_1 = 1;
    public const byte HpBottle = 1, MpBottle = 2;
    public const uint hpgoods1 = 100137, hpgoods2 = 100138, mpgoods1 = 100139, mpgoods2 = 100140;

    private const int LevelsPerLimit = 150;

    /// <summary>The share of a full bar that one sip restores, on safe ground and elsewhere.</summary>
    public static float hpsafe = 0.05f, mpsafe = 0.05f, hpnosafe = 0.01f, mpnosafe = 0.01f;

    public List<PBottle> RoleUseBottlelist { get; set; } = [];

    /// <summary>The player has not yet followed the notice of an empty bottle.</summary>
    public bool IsShowQiPao { get; set; } = true;

    /// <summary>What the player last chose to pour, by the type of the bottle.</summary>
    internal Dictionary<byte, (uint Potion, int Count)> Chosen { get; } = new() { [HpBottle] = (hpgoods1, 1), [MpBottle] = (mpgoods1, 1) };

    public override bool ShowTips => IsEmpty(HpBottle) || IsEmpty(MpBottle);

    /// <summary>A bottle is empty, and neither the bag nor the shop will fill it.</summary>
    public bool ShowBottomTips =>
        IsShowQiPao && (HasRunDry(HpBottle) && !SystemSettingMode.Instance.AutoBuyHp || HasRunDry(MpBottle) && !SystemSettingMode.Instance.AutoBuyMp);

    public float Hprecover => IsOnSafeGround ? hpsafe : hpnosafe;
    public float Mprecover => IsOnSafeGround ? mpsafe : mpnosafe;

    public int HpLimit => (int)Math.Clamp(3 * MeVo.instance.Hp, (ulong)(600000 * (1 + MeVo.instance.Level / LevelsPerLimit)), int.MaxValue);
    public int MpLimit => 10000 * (1 + MeVo.instance.Level / LevelsPerLimit);

    private static bool IsOnSafeGround => AppMap.Instance.me?.Controller?.Transform.Position is { } at && MapParser.Instance.isHalf_Safe(at.X, at.Z);

    /// <summary>The small and the large potion for a bottle.</summary>
    public static (uint Small, uint Large) PotionsOf(byte type) => type == HpBottle ? (hpgoods1, hpgoods2) : (mpgoods1, mpgoods2);

    /// <summary>As many as are wanted, but no more than it takes to fill the room.</summary>
    public static int PotionsToPour(int wanted, ulong room, ulong each) => each == 0 ? wanted : (int)Math.Min((ulong)wanted, (room + each - 1) / each);

    /// <summary>Pours up to so many potions into a bottle that is not full. False when the bag has none.</summary>
    public bool Pour(PBottle bottle, uint potion, int wanted = int.MaxValue)
    {
        if (GoodsMode.Instance.GoodsDic.Values.LastOrDefault(goods => goods.goodsId == potion) is not { } stack) return false;
        _ = ulong.TryParse(BaseDataMgr.instance.getGoodsVo(potion)?.value, out var each);
        GoodsControl.Instance.UseGoodsMany(stack.id, (ushort)PotionsToPour(Math.Min(wanted, stack.count), bottle.sum - bottle.n, each));
        return true;
    }

    public void UpdateRoleUseBottlelist(List<PBottle> info) => RoleUseBottlelist = info;

    public PBottle? GetRecoverInfo(byte type)
    {
        foreach (var bottle in RoleUseBottlelist)
            if (bottle.type == type) return bottle;
        return null;
    }

    /// <summary>Empty, with none of its potions in the bag.</summary>
    public bool HasRunDry(byte type) =>
        IsEmpty(type) && GoodsMode.Instance.getGoodsCountInBag(PotionsOf(type).Small) + GoodsMode.Instance.getGoodsCountInBag(PotionsOf(type).Large) == 0;

    public void ResetRoleUseBottlelist() => RoleUseBottlelist.Clear();

    public void UpdateDeleteRoleUseBottlelistItem(List<byte> types)
    {
        foreach (var type in types)
            if (RoleUseBottlelist.FindLastIndex(bottle => bottle.type == type) is >= 0 and var last) RoleUseBottlelist.RemoveAt(last);
    }

    private bool IsEmpty(byte type) => GetRecoverInfo(type) is { n: 0 };

    [At(MainDot.Bottles)]
    private bool NeedsFilling() => ShowTips;
}
