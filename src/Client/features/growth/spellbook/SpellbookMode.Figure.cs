namespace com.game.module.Spellbook;

// The book costs nothing on any day. Any stage reached may then go out with the player.
public sealed partial class SpellbookMode
{
    public bool isFree => true;

    /// <summary>Whether the main screen offers it.</summary>
    public bool ActiveShenBing => IsOffered(UIGuideConst.UI_SPELLBOOK);

    /// <summary>The day of the offer makes no difference.</summary>
    public void UpdateActiveTime(uint time) { }

    public void UpdateSpellbookOut(uint lvl)
    {
        PlayerVo me = MeVo.instance; // the figure listens to the updates of a player, not to those of the own record
        me.spellbookVo = lvl == 0 ? null : new() { m_Lvl = lvl };
        me.DataUpdate(PlayerVo.MSG_Change_Spellbook);
        DataUpdate(UPDATE_SPELLBOOK_OUT);
    }

    [At(MainDot.SpellbookOffer)]
    private bool ComesForNothing() => IsUnclaimed && isFree;
}
