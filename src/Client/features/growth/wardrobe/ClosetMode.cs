namespace com.game.module.Wardrobe;

/// <summary>The looks that the player has collected, kind by kind.</summary>
public sealed partial class ClosetMode : ReminderMode<ClosetMode>
{
    public const int InfuseGate = UIGuideConst.UI_CLOSET_INFUSE;

    /// <summary>Looks have come or changed; one was put on or off; one was enchanted.</summary>
    public const int UPDATE_1 = 1, UPDATE_2 = 2, UPDATE_6 = 6;

    public const int UPDATE_INFUSE_COST_INFO = 7, UPDATE_INFUSE = 8, UPDATE_RED_TIPS = 10;

    public Dictionary<ClosetDataType, List<PWardrobe>> closetInfo { get; } =
        Enum.GetValues<ClosetDataType>().Where(static kind => kind != ClosetDataType.all).ToDictionary(static kind => kind, static _ => new List<PWardrobe>());

    public List<PWardrobePourCost>? ListInfuseCostInfo { get; set; }

    private IEnumerable<PWardrobe> Looks => closetInfo.Values.SelectMany(static looks => looks);

    public static SysWardrobeVo? RowOf(uint id) => BaseDataMgr.instance.Find<SysWardrobeVo>(id);

    public List<PWardrobe> OfKind(ClosetDataType kind) => closetInfo.GetValueOrDefault(kind) ?? [];

    public PWardrobe? getMyWardrobe(uint id)
    {
        foreach (var looks in closetInfo.Values)
            foreach (var look in looks)
                if (look.id == id) return look;
        return null;
    }

    /// <summary>Also when its time is over.</summary>
    public bool IsOwn(uint id) => getMyWardrobe(id) != null;

    public bool IsOutDate(PWardrobe? look) => look is { expire: not 0 } && SecondsLeft(look) < 0;

    public bool isForeverCloset(uint id) => getMyWardrobe(id) is { expire: 0 };

    /// <summary>The wedding outfit of a calling.</summary>
    public uint GetMarryFashionID(int job) => job switch { 1 => 1004, 2 => 1005, 3 => 1006, _ => 0 };

    public void UpdateInfo(WardrobeInfoMsg_72_1 message)
    {
        if (message.type == (byte)ClosetDataType.all) ReplaceAll(message.list);
        else Merge(OfKind((ClosetDataType)message.type), message.list);
        updateNotice();
        Changed();
    }

    public void UpdateEquiped(uint id, bool isEquiped)
    {
        if (getMyWardrobe(id) is not { } look) return;
        var kind = OfKind((ClosetDataType)look.type);
        if (isEquiped) TakeOff(kind);
        look.isEquip = isEquiped;
        kind.Sort(sort);
        DataUpdate(UPDATE_2);
    }

    public void UpdateExpire(uint id, uint expire)
    {
        if (getMyWardrobe(id) is not { } look) return;
        look.expire = expire;
        Changed();
    }

    public void UpdateStren(WardrobeStrenMsg_72_5 message)
    {
        if (getMyWardrobe(message.id) is not { } look) return;
        var hasBecomeLasting = message.strenLvl == LookRules.LastingStar && look.strenLvl < LookRules.LastingStar;
        look.expire = message.expire;
        look.strenExp = message.strenExp;
        look.strenLvl = message.strenLvl;
        if (hasBecomeLasting)
        {
            MessageManager.Show(RowOf(look.id)?.name + Word("ClosetMode_400"));
            OfKind((ClosetDataType)look.type).Sort(sort);
        }
        Changed();
    }

    public void UpdateFumo(uint id, List<PWardrobeEnchant> list)
    {
        if (getMyWardrobe(id) is not { } look) return;
        look.enchantAttr = list;
        DataUpdate(UPDATE_6);
    }

    /// <param name="list">What each enchantment's rate has gained.</param>
    public void UpdateInfuse(uint id, List<ushort> list)
    {
        if (getMyWardrobe(id) is not { } look) return;
        look.Pour(list);
        DataUpdateWithParam(UPDATE_INFUSE, new Tuple_Old<uint, List<ushort>>(id, list));
    }

    public void UpdateInfuseCostInfo(List<PWardrobePourCost> list)
    {
        ListInfuseCostInfo = list;
        DataUpdate(UPDATE_INFUSE_COST_INFO);
    }

    internal static long SecondsLeft(PWardrobe look) => (long)look.expire - ServerTime.Instance.Timestamp;

    /// <summary>What is worn leads, then what lasts for ever, then what fades first.</summary>
    private static int sort(PWardrobe a, PWardrobe b) => a.isEquip != b.isEquip ? b.isEquip.CompareTo(a.isEquip) : a.expire.CompareTo(b.expire);

    private static void TakeOff(List<PWardrobe> looks) => looks.ForEach(static look => look.isEquip = false);

    private void ReplaceAll(List<PWardrobe> received)
    {
        foreach (var looks in closetInfo.Values) looks.Clear();
        foreach (var look in received) OfKind((ClosetDataType)look.type).Add(look);
        if (WingNewMode.Instance.WingAdvancedIdList.Contains(MeVo.instance.WingId)) TakeOff(closetInfo[ClosetDataType.wing]); // grown wings hide them
        foreach (var looks in closetInfo.Values) looks.Sort(sort);
    }

    private static void Merge(List<PWardrobe> owned, List<PWardrobe> received)
    {
        foreach (var look in received)
        {
            owned.RemoveAll(old => old.id == look.id);
            owned.Add(look);
        }
        owned.Sort(sort);
    }

    private void Changed()
    {
        DataUpdate(UPDATE_1);
        NeedReCheckTips = true;
    }
}
