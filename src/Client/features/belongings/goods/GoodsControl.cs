namespace com.game.module.Goods;

/// <summary>Hears what becomes of the player's goods. Their use, the pop-ups and the requests are in the other parts of the class.</summary>
[At(FirstConnect.GoodsControl)]
public sealed partial class GoodsControl : BaseControl<GoodsControl>
{
    /// <summary>The stacks that the player has looked at; the bag marks the others as new.</summary>
    public readonly HashSet<uint> HasGoodsInfo = [];

    /// <summary>1 while what is listed counts as seen, then 2.</summary>
    public int Changenum => isFirstUpdateGoodsInfo ? 1 : 2;

    /// <summary>Until the first scene is entered: what the server lists now was not gained just now.</summary>
    public bool isFirstUpdateGoodsInfo = true;

    /// <summary>The server's time at which the next cell opens by itself.</summary>
    public uint bagCD;

    /// <summary>What the server has listed of each storage location.</summary>
    private readonly Dictionary<byte, HashSet<uint>> stores = [];

    /// <summary>
    /// What was held where a location was asked for, and has not been listed since. The server answers in turn, so all of it has left when the
    /// last location is listed.
    /// </summary>
    private readonly Dictionary<byte, HashSet<uint>> unlisted = [];
    private byte lastAsked;

    private static GoodsMode Bag => GoodsMode.Instance;

    private static GoodsDetailView? OpenDetail => GoodsDetailView.Existing is { IsOpened: true, cureentGoods: not null } detail ? detail : null;

    [At(EnterScene.Goods)]
    private void BeginTellingGains() => isFirstUpdateGoodsInfo = false;

    private void Fun_5_1(INetData data)
    {
        var message = data.Read<GoodsInfoMsg_5_1>();
        var (repos, list) = (message.repos, message.goodsInfo);
        NoteStore(repos, [.. list.Select(static goods => goods.id)]);
        if (isFirstUpdateGoodsInfo) HasGoodsInfo.UnionWith(list.Select(static goods => goods.id));
        if (repos is GoodsMode.EQUIP_REPOS or GoodsMode.EQUIP_BAG_REPOS or GoodsConst.REPOS_DragonSpirit) list.ForEach(Bag.UpdataChangeElement);
        if (GoodsMode.IsBag(repos)) UpdateBag(repos, list);
        else FeatureStores.Update(repos, list);
        Equip1Control.Instance.AutoEquipDestory();
    }

    /// <summary>What has left while the link was down is missing in the lists, and nobody will tell of it any more.</summary>
    private void NoteStore(byte repos, HashSet<uint> listed)
    {
        if (!stores.TryAdd(repos, listed)) stores[repos].UnionWith(listed);
        unlisted.GetValueOrDefault(repos)?.ExceptWith(listed);
        if (repos != lastAsked) return;
        var gone = unlisted.Where(static store => store.Value.Count > 0)
            .Select(static store => new GoodsDeleteMsg_5_2 { repos = store.Key, id = [.. store.Value] }).ToList();
        unlisted.Clear();
        foreach (var news in gone)
        {
            Delete(news);
            RoleControl.Instance.Delete(news);
            ConstellationControl.Instance.Delete(news);
            MarryRingControl.Instance.Delete(news);
        }
    }

    private static void UpdateBag(byte repos, List<PGoods> list)
    {
        Bag.UpdateGoodsInfo(list);
        foreach (var goods in list)
            if (OpenDetail is { } detail && detail.cureentGoods!.id == goods.id) Follow(detail, goods);
        if (repos != GoodsMode.EQUIP_BAG_REPOS) return;
        Bag.UpdateEquip();
    }

    private static void Follow(GoodsDetailView detail, PGoods goods)
    {
        if (GoodsView.Existing is { IsOpened: true } bag) bag.currentGoods = goods;
        detail.cureentGoods = goods;
        if (goods.count == 0) detail.CloseView();
        else detail.showGoodsDetail(goods);
    }

    private void Fun_5_2(INetData data) => Delete(data.Read<GoodsDeleteMsg_5_2>());

    private void Delete(GoodsDeleteMsg_5_2 message)
    {
        stores.GetValueOrDefault(message.repos)?.ExceptWith(message.id);
        if (message.repos == GoodsConst.REPOS_STORE)
        {
            WarehouseMode.Instance.DeleteGoods(message.id);
            return;
        }
        FeatureStores.Remove(message.repos, message.id);
        Bag.DeleteGoods(message.id, message.repos);
        if (message.repos == GoodsMode.EQUIP_BAG_REPOS) Bag.UpdateEquip();
        Bag.UpdateEquipReMind();
        if (OpenDetail is { } detail && message.id.Contains(detail.cureentGoods!.id)) detail.CloseView();
    }

    private void Fun_5_5(INetData data)
    {
        if (Refused(data.Read<GoodsSaleMsg_5_5>().code)) return;
        MessageManager.Show(Word("GoodsControl_200"));
    }

    private void Fun_5_8(INetData data)
    {
        if (!Refused(Awaited<GoodsCombineMsg_5_8>(data).code))
        {
            MessageManager.Show(Word("GoodsControl_400"));
            Bag.DataUpdate(GoodsMode.UPDATA_COMBINE);
            RuneMode.Instance.runeUpSuccse();
        }
        GoodsDetailView.Existing?.CloseView();
    }

    private void Fun_5_12(INetData data) => IfGranted(data.Read<GoodsBuyQuicklyMsg_5_12>(), Bag.UpdateQuickBuyInfo);

    private void Fun_5_16(INetData data)
    {
        var message = data.Read<GoodsOpenPosMsg_5_16>();
        if (Refused(message.code)) return;
        if (message.repos == GoodsConst.REPOS_STORE) WarehouseMode.Instance.UpdateWarehoseCount(message.count);
        if (message.repos != GoodsMode.GOODS_REPOS) return;
        bagCD = message.bagCd;
        Bag.capacity = message.count;
        Bag.DataUpdate(GoodsMode.UPDATE_BAG_COUNT);
    }

    private void Fun_5_17(INetData data) => Refused(data.Read<GoodsTidyMsg_5_17>().code);

    private void Fun_5_30(INetData data) => IfGranted(data.Read<GoodsFixDurabilityMsg_5_30>(), _ => Bag.OnFix());

    private void Fun_5_33(INetData data)
    {
        Log.Info("Fun5-33");
        var message = data.Read<GoodsCalcFightMsg_5_33>();
        if (!Refused(message.code)) Bag.UpdateEquipFight(message);
    }

    private void Fun_5_36(INetData data) => IfGranted(data.Read<GoodsCalcSmeltFightMsg_5_36>(), Bag.GetCalcSmeltFight);
}
