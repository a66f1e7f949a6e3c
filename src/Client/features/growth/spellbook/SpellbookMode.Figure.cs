namespace com.game.module.Spellbook;

// The book costs nothing on any day. Any stage reached may then go out with the player.
public sealed partial class SpellbookMode
{
    /// <summary>Kept until the server has agreed to the recall.</summary>
    private SpellbookVo? recalled;

    public bool isFree => true;

    public bool NeedReCheckActive { get; set; }

    /// <summary>Whether the main screen offers it.</summary>
    public bool ActiveShenBing => IsOffered(UIGuideConst.UI_SPELLBOOK);

    /// <summary>The day of the offer makes no difference.</summary>
    public void UpdateActiveTime(uint time) { }

    public void Recall()
    {
        SpellbookControl.Instance.Active(0);
        recalled = MeVo.instance.spellbookVo;
        MeVo.instance.spellbookVo = null;
    }

    public void UndoRecall()
    {
        MeVo.instance.spellbookVo ??= recalled;
        recalled = null;
    }

    public void UpdateSpellbookOut(uint lvl)
    {
        PlayerVo me = MeVo.instance; // the figure listens to the updates of a player, not to those of the own record
        recalled = null;
        me.spellbookVo = lvl == 0 ? null : new() { m_Lvl = lvl };
        me.DataUpdate(PlayerVo.MSG_Change_Spellbook);
        DataUpdate(UPDATE_SPELLBOOK_OUT);
    }

    [At(MainDot.SpellbookOffer)]
    private bool ComesForNothing() => IsUnclaimed && isFree;
}
