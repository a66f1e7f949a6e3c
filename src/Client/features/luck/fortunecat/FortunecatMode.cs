namespace com.game.module.FortuneCat;

/// <summary>The diamond cat, which multiplies a stake, and the gold cat with its shared pool.</summary>
public sealed partial class FortunecatMode : BaseMode<FortunecatMode>
{
    /// <summary>The diamond cat, its draw and its log; the gold cats, their draw and their counts.</summary>
    public const int
        UPDATE_CODE_1 = 1,
        UPDATE_CODE_2 = 2,
        UPDATE_CODE_3 = 3,
        UPDATE_CODE_5 = 5,
        UPDATE_CODE_6 = 6,
        UPDATE_CODE_7 = 7;

    public bool IsPlayAnimation = true;
    public PLuckyCat? pLuckyVo;
    public GiftDrawLuckyCatMsg_29_121? giftDrawLuckyCat;
    public List<PLuckyCatLog> PLuckyCatLoglist = [];
    public List<PGoldRoulette> m_LuckyGoldLoglist = [];
    public DivineDrawGoldRouletteMsg_79_6? m_LuckyGoldRoulette;

    /// <summary>The multiplier of the last diamond draw, in ten-thousandths.</summary>
    public uint getrate => giftDrawLuckyCat?.rate ?? 0;

    /// <summary>The gold cat that is shown.</summary>
    public PGoldRoulette? Gold => m_LuckyGoldLoglist.FirstOrDefault();

    public bool IsOpenGold => Gold != null;
    public bool IsOpen => IsOpenGold;
    public bool IsDiamRunning => pLuckyVo != null && ServerTime.Instance.Timestamp < pLuckyVo.endTime;
    public bool IsOpenDiam => IsDiamRunning && pLuckyVo!.times != pLuckyVo.sumTimes;

    /// <summary>Until the window has been opened, and while there are free draws.</summary>
    public bool isFirstOpen { get => field || Gold is { freeTimes: > 0 }; set; } = true;

    public void UpdataGiftLuckyCatInfoMsg(GiftLuckyCatInfoMsg_29_120 msg)
    {
        if (msg.list is []) return;
        var first = msg.list.Min(static cat => cat.id);
        pLuckyVo = msg.list.FindLast(cat => cat.id == first);
        FortunecatControl.Instance.GiftLuckyCatLogMsg(first);
        DataUpdate(UPDATE_CODE_1);
    }

    public void UpdataGiftDrawLuckyCatMsg(GiftDrawLuckyCatMsg_29_121 msg)
    {
        if (pLuckyVo == null) return;
        pLuckyVo.times = msg.times;
        giftDrawLuckyCat = msg;
        DataUpdate(UPDATE_CODE_2);
    }

    public void UpdataGiftLuckyCatLogMsg(GiftLuckyCatLogMsg_29_122 msg)
    {
        PLuckyCatLoglist = msg.list;
        DataUpdate(UPDATE_CODE_3);
    }

    public void UpdataLuckyGoldLogMsg(DivineGoldRouletteInfoMsg_79_5 msg)
    {
        m_LuckyGoldLoglist = msg.list;
        ExperienceMode.Instance.UpdateActBtn(UIGuideConst.UI_FORTUNECAT_GOLD, IsOpen);
        DataUpdate(UPDATE_CODE_5);
    }

    public void UpdataLuckyGoldRoulette(DivineDrawGoldRouletteMsg_79_6 msg)
    {
        foreach (var cat in m_LuckyGoldLoglist.Where(cat => cat.id == msg.id))
        {
            cat.times = msg.times;
            cat.freeTimes = msg.freeTimes;
            cat.firstTimes = msg.firstTimes;
            cat.lastWinner = msg.lastWinner;
            cat.logList = msg.logList;
            cat.pool = msg.pool;
        }
        m_LuckyGoldRoulette = msg;
        DataUpdate(UPDATE_CODE_6);
    }

    /// <summary>Only the first entry counts.</summary>
    public void UpdataLuckyGoldRouletteMsg(DivineGoldRouletteTimesMsg_79_7 msg)
    {
        if (msg.list is [var left, ..])
            foreach (var cat in m_LuckyGoldLoglist.Where(cat => cat.id == left.id))
            {
                cat.times = left.times;
                cat.freeTimes = left.freeTimes;
                cat.firstTimes = left.firstTimes;
            }
        DataUpdate(UPDATE_CODE_7);
    }

    [At(MainDot.FortuneCat)]
    private bool LightsButton() => isFirstOpen;
}
