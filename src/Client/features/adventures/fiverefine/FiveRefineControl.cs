namespace com.game.module.FiveRefine;

/// <summary>Hears the server about the trials, and ends their fights.</summary>
public sealed partial class FiveRefineControl : BaseControl<FiveRefineControl>
{
    /// <summary>Comes before the end of the fight, and waits for it.</summary>
    public DungeonTrialRewardMsg_8_42? resultMessage { get; set; }

    private static FiveRefineMode Mode => FiveRefineMode.Instance;

    private void Fun_8_40(INetData data) => Mode.CurEnergy = data.Read<DungeonEnergyInfoMsg_8_40>().energy;

    private void Fun_8_41(INetData data) => Mode.UpdateRefineInfo(data.Read<DungeonTrialInfoMsg_8_41>().info);

    private void Fun_8_42(INetData data)
    {
        MapControl.Instance.PickDropItems();
        resultMessage = data.Read<DungeonTrialRewardMsg_8_42>();
        if (resultMessage.info is not { } info || Mode.refineList is not { } list) return;
        if (list.FindIndex(trial => trial.mapid == info.mapid) is >= 0 and var index) list[index] = info;
        Mode.UpdateRefineInfo(list);
    }

    private void Fun_8_43(INetData data) => Refused(data.Read<DungeonGetTrialRewardMsg_8_43>().code);

    /// <summary>A listener for scripts that want the result shown on the next map.</summary>
    public void OnMapChangeOver(object sender, int code)
    {
        if (code != MapMode.CHANGE_MAP_OVER) return;
        MapMode.Instance.RemoveListener(OnMapChangeOver);
        ShowResult();
    }

    [At(EnterInstance.StrengthStones)]
    private static void Enter()
    {
        if (!Mode.isFiveRedinr) return;
        DamageInfoView.NeedClear = false;
        CopyMode.Instance.SetAfterExitCopyOpenPanel(UIGuideConst.UI_GUIDE_WUXINGSHILIAN, null);
    }

    [At(Victory.StrengthStones)]
    private bool Win()
    {
        if (!Mode.isFiveRedinr) return false;
        FiveRefineTipsView.Instance.Over(FiveRefineTipsView.Cleared);
        if (resultMessage == null) CopyMode.Instance.ApplyQuitCopy();
        else ViewManager.CloseAllView(force: false);
        ShowResult();
        return true;
    }

    [At(DungeonDefeat.StrengthStones)]
    private bool Lose()
    {
        if (!Mode.isFiveRedinr) return false;
        FiveRefineTipsView.Instance.Over((byte)MapControl.Instance.ResultCode);
        if (resultMessage == null) return false;
        BattleView.Existing?.CloseView();
        MapControl.CloseMainView();
        ShowResult();
        return true;
    }

    private void ShowResult()
    {
        if (resultMessage != null) FiveRefineRewardView.Instance.OpenView(resultMessage);
        resultMessage = null;
    }
}
