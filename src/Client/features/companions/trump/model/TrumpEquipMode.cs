namespace com.game.module.Trump;

/// <summary>The storage location of treasure equipment. What lies there is what the track wears.</summary>
public sealed partial class TrumpEquipMode : BaseMode<TrumpEquipMode>
{
    public const int UpdatePetEquip = 11;

    public List<PGoods> PetEquipList => TrumpMode.Instance.Worn;

    public void UpdateGoodsInfo(List<PGoods> goodsInfo)
    {
        TrumpMode.Instance.UpdateEquipInfo(goodsInfo);
        DataUpdate(UpdatePetEquip);
    }

    public void RemoveEquipInfo(List<uint> goodsId)
    {
        TrumpMode.Instance.RemoveEquipInfo(goodsId);
        DataUpdate(UpdatePetEquip);
    }

    public int GetPetEquipCount(uint goodsId) => TrumpMode.Instance.CountStored(goodsId);

    /// <summary>What an item combines into, if there is enough of it.</summary>
    /// <param name="isInPag">The one that is looked at lies in the store; otherwise it counts too.</param>
    public SysItemVo? GetPetEquipComposite(uint goodsId, bool isInPag) => TrumpMode.Instance.ProductOfStored(goodsId, isInPag);

    /// <summary>The client is not told what a single treasure wears.</summary>
    public PGoods? GetPetEquip(PTrump trump, int pos) => null;

    public bool CheckEquipTips(TrumpVo? trump) => false;

    [At(Moment.Ready)]
    private static void KeepStore() =>
        FeatureStores.Keep(FeatureStore.TrumpEquipMode, static list => Instance.UpdateGoodsInfo(list), static ids => Instance.RemoveEquipInfo(ids));
}
