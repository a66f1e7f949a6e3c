namespace com.game.module.GoodsSend;

public enum GoodsSendType { wing = 1, fashion, mount }

public enum BackMaterialsType { wing = 1, fashion, mount }

/// <summary>Free wings, clothes and mounts, and the materials that are given back for raising them.</summary>
public sealed partial class GoodsSendMode : BaseMode<GoodsSendMode>
{
    /// <summary>Free goods have come, one is taken; materials have come, one is taken.</summary>
    public const int UPDATE_1 = 1, UPDATE_2 = 2, UPDATE_3 = 20, UPDATE_4 = 21;

    public const byte NotReached = 1, Claimable = 2, Taken = 3;

    private const uint ByLevel = 1, ByNextDay = 2, ByVip = 3, ByWing = 4;

    /// <summary>The state of each free gift, in the order of their arrival.</summary>
    public readonly Dictionary<GoodsSendType, OrderedDictionary<uint, uint>> dic = [];

    public List<PMaterialBack> BackInfoList = [];

    public void UpdateSendInfo(GoodsSendInfoMsg_78_1 msg)
    {
        var gifts = dic[(GoodsSendType)msg.type] = [];
        foreach (var gift in msg.list) gifts[gift.key] = gift.val;
        DataUpdate(UPDATE_1);
    }

    public void GetGoodsSendSucced(GoodsSendGetMsg_78_2 msg)
    {
        if (dic.TryGetValue((GoodsSendType)msg.type, out var gifts)) gifts[msg.id] = Taken;
        DataUpdate(UPDATE_2);
    }

    public bool CheckSendGoodsCanGet(GoodsSendType type, uint id) => Gifts(type).GetValueOrDefault(id) == Claimable;

    /// <summary>The first gift that is not taken; -1 for none.</summary>
    public int getCanGetGoods(GoodsSendType type) =>
        Gifts(type).Where(static gift => gift.Value != Taken).Select(static gift => (int)gift.Key).FirstOrDefault(-1);

    public bool hadGetMountAward() => Gifts(GoodsSendType.mount).GetValueOrDefault(1u) == Taken;

    public bool GetGoodsSendRed(GoodsSendType type) => Gifts(type).Values.FirstOrDefault(static state => state is NotReached or Claimable) == Claimable;

    /// <param name="condition">Pairs of a kind and a value, of which one has to hold.</param>
    public bool MeetSendWingCondition(uint[][] condition) => condition.Any(static pair => pair switch
    {
        [ByLevel, var level, ..] => MeVo.instance.Level >= level,
        [ByNextDay, ..] => TimeUtil.GetTime(MeVo.instance.regTime).Date != TimeUtil.GetServerDateTime().Date,
        [ByVip, ..] => MeVo.instance.vip >= DifferentManager.instance.WingGetLevel(),
        [ByWing, var level, ..] => WingMode.Instance.wingInfo?.level >= level,
        _ => false,
    });

    public void UpdateBackInfo(List<PMaterialBack> list)
    {
        BackInfoList = list;
        DataUpdate(UPDATE_3);
    }

    public void GetBackAwardSucced(BackMaterialsType type)
    {
        if (GetBackInfoByType(type) is not { } entry) return;
        entry.state = Taken;
        DataUpdateWithParam(UPDATE_4, (byte)type);
        DataUpdate(UPDATE_4);
    }

    public PMaterialBack? GetBackInfoByType(BackMaterialsType type) => BackInfoList.Find(entry => entry.type == (byte)type);

    /// <summary>The button is retired; a script may bring it back.</summary>
    public bool IsShowMainViewBackMaterailsBtn() => false;

    [At(MainDot.MaterialsBack)]
    public bool IsShowBackTips() => IsShowMainViewBackMaterailsBtn() && BackInfoList.Exists(static entry => entry.state == Claimable);

    private OrderedDictionary<uint, uint> Gifts(GoodsSendType type) => dic.GetValueOrDefault(type) ?? [];
}
