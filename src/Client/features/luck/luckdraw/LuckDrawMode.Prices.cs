namespace com.game.module.LuckDraw;

// What the draws cost.
public sealed partial class LuckDrawMode
{
    public int DiamonNeedsForOnce => DrawPool.Diam.Once.Price;
    public int DiamonNeedsForTheth => DrawPool.Diam.Ten.Price;
    public int DiamondNeedsForEquipOnce => DrawPool.Equip.Once.Price;
    public int DiamondNeedsForEquipTenth => DrawPool.Equip.Ten.Price;
    public int DiamondNeedForElfOnce => DrawPool.Elf.Once.Price;
    public int DiamondNeedForElfTen => DrawPool.Elf.Ten.Price;
    public int DiamondNeedForImpressOnce => DrawPool.Impress.Once.Price;
    public int DiamondNeedForImpressTen => DrawPool.Impress.Ten.Price;
    public int DiamondNeedForDownOnce => (int)(DownInfo?.singlePrice ?? 0);
    public int DiamondNeedForDownTen => (int)(DownInfo?.seqPrice ?? 0);

    public int equipzhenbaoquan => DrawPool.Equip.Once.Tickets;
    public int equiptenzhenbaoquan => DrawPool.Equip.Ten.Tickets;
    public int elfzhenbaoquan => DrawPool.Elf.Once.Tickets;
    public int elftenzhenbaoquan => DrawPool.Elf.Ten.Tickets;

    /// <summary>For a while ten draws of the Equip pool cost a fifth. None outside that time, and none when a ticket pays anyway.</summary>
    public string? SpecialPrice => Now < specialPriceCd && equiptenzhenbaoquan == 0 ? FormattableString.Invariant($"{DiamondNeedsForEquipTenth / 5m}") : null;

    public int getDataFromSysPrice(uint id) => BaseDataMgr.instance.GetSysPriceVos(id)?.diam is [var price, ..] ? (int)price : 0;

    /// <summary>In diamonds, whatever tickets the player has.</summary>
    public int PriceOf(LuckDrawTypeEnum kind) => kind switch
    {
        LuckDrawTypeEnum.Trump => getDataFromSysPrice(PriceConst.LuckDrawHunXiaPrice),
        LuckDrawTypeEnum.DownOnce => DiamondNeedForDownOnce,
        LuckDrawTypeEnum.DownTen => DiamondNeedForDownTen,
        _ => DrawPool.Of(kind)?.Paid(kind)?.Price ?? 0,
    };
}
