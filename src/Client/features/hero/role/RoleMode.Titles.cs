namespace com.game.module.Role;

// The titles that the player owns. Those that are worn stand in the player's record.
public sealed partial class RoleMode
{
    public const byte PutOn = 1, PutOff = 2;

    private Timer? titleCountdown;

    public List<uint> titleList = [];

    /// <summary>The seconds left to each title that ends.</summary>
    public List<PKeyValue> titleTimeInfo = [];

    public void RequestTitleList() => Send(Module_42.write_42_1());

    public void PutOnTitle(uint titleId) => Send(Module_42.write_42_2(PutOn, titleId));

    public void PutOffTitle(uint titleId) => Send(Module_42.write_42_2(PutOff, titleId));

    public void UpdateTitleList(TitleInfoMsg_42_1 msg)
    {
        titleList = msg.ids;
        titleTimeInfo = msg.lastInfo;
        titleCountdown?.Cancel();
        if (titleTimeInfo.Count > 0) titleCountdown = Timers.Repeat(1, 1, 0, runTitleLimitTime);
        var me = MeVo.instance;
        if (me.titleList.Exists(id => !titleList.Contains(id))) me.titleList = me.titleList.FindAll(titleList.Contains);
        DataUpdate(UPDATE_TITLE_LIST);
    }

    public void UpdateTitlePutOnOff() => DataUpdate(UPDATE_TITLE);

    private void runTitleLimitTime()
    {
        foreach (var title in titleTimeInfo)
            if (title.val > 0) title.val--;
    }
}
