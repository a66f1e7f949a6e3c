namespace com.game.module.Divination;

/// <summary>Twelve cards a day, turned one by one. A pick changes nothing here until the server tells all anew. Updates come with a parameter.</summary>
public sealed partial class DivinationMode : BaseMode<DivinationMode>
{
    public const int UPDATE_INFO = 1, UPDATE_DIVINATION = 2, UPDATE_FLASH = 3;
    public const int Cards = 12, FreePicks = 2;

    /// <summary>Rows of the prices.</summary>
    public const uint PriceOfPicks = 4709, PriceOfFlash = 4794, PriceOfReset = 4795;

    /// <summary>The card that wins the pot.</summary>
    public const uint PotCard = 900160;

    /// <summary>What all players' picks have put into the pot.</summary>
    public uint bonous_pool { get; private set; }

    /// <summary>A card has its place, from 1, only once it has been turned.</summary>
    public List<PDivineItem> list_items { get; private set; } = [];

    public List<PDivineLog> list_lastWinner { get; private set; } = [];
    public List<PDivineLog> list_log { get; private set; } = [];
    public ushort refreshCount { get; private set; }

    public int hadDrawCount { get; private set; }
    public List<byte> list_openPos { get; private set; } = [];
    public List<byte> list_closePos { get; private set; } = [];

    /// <summary>The last pick has won the pot.</summary>
    public bool isMy_grandReward { get; private set; }

    public override bool ShowTips => OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_DIVINATION, false) && hadDrawCount < FreePicks;

    public bool IsClose => !CanDraw;
    public bool CanDraw => hadDrawCount < Cards;

    public void getDivinationInfo(DivineInfoMsg_79_1 msg)
    {
        bonous_pool = msg.bonousPool;
        list_items = msg.itemList;
        list_lastWinner = msg.lastWinner;
        list_log = msg.logList;
        refreshCount = msg.refreshCount;
        updateOpenCountAndPos();
        DataUpdateWithParam(UPDATE_INFO, null);
    }

    public void onFlash(List<PDivineItem> itemList, ushort refreshCount)
    {
        list_items = itemList;
        this.refreshCount = refreshCount;
        DataUpdateWithParam(UPDATE_FLASH, itemList);
    }

    public void getDivinationReward(DivineDivineMsg_79_2 msg)
    {
        isMy_grandReward = msg.grandReward is not [];
        if (msg.reward is [var card, ..]) DataUpdateWithParam(UPDATE_DIVINATION, card);
    }

    public List<PDivineItem> GetShowlistItems() => Shuffle.ByInsertion(list_items, out _);

    public void updateOpenCountAndPos()
    {
        var turned = list_items.Select(static card => card.pos).Where(static pos => pos != 0).ToList();
        hadDrawCount = turned.Count;
        list_openPos = [.. turned.Distinct()];
        list_closePos = [.. Enumerable.Range(1, Cards).Select(static pos => (byte)pos).Except(turned)];
    }

    [At(MainDot.Divination)]
    private bool HasNews() => ShowTips;
}
