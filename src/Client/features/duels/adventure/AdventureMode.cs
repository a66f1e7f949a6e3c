namespace com.game.module.Adventure;

/// <summary>The chain of adventurers to be fought. Wounds and the time left are carried from one to the next.</summary>
public sealed partial class AdventureMode : OfflineFightMode<AdventureMode>
{
    public const int UPDATE_ADVENTUREINFO = 1, Stages = 15, FullRate = 10_000;

    /// <summary>The status of a stage.</summary>
    public const byte Unreached = 1, Open = 2, Beaten = 3;

    /// <summary>Results; the arena's run the other way.</summary>
    public const byte Lost = 0, Won = 1;

    public const byte ChestOpened = 1;

    private const byte Finished = 2;
    private const float Rate = 0.0001f;

    public uint RemainTime
    {
        get;
        set
        {
            field = value;
            AdventureMainView.Existing?.UpdateRemainTimeValue(value);
        }
    }

    public byte RestTimes { get; private set; }
    public byte AdventureState { get; private set; }

    /// <summary>Of the next reset.</summary>
    public ushort Price { get; set; }

    public List<PAdventureInfo>? ActiveAdventures { get; private set; }
    public List<PAdventureInfo>? SortActiveAdventures => ActiveAdventures;

    /// <summary>The level at which the chain was begun, which multiplies a chest's gold.</summary>
    public ushort OldLevel { get; private set; }

    /// <summary>What the fights have left of the player's health, in ten-thousandths.</summary>
    private uint hpRate;

    /// <summary>The server's figure is rounded, that of a fight is cut.</summary>
    private MidpointRounding rounding;

    public uint CurHp => (uint)MathF.Round(hpRate * Rate * MeVo.instance.Hp, rounding);
    public bool CanMopUp { get; private set; }

    /// <summary>A fight has one result: what dies afterwards must not turn a win into a loss.</summary>
    public bool IsReported { get; set; }

    [At(FirstEntry.Adventure)]
    public void ApplyAdventureInfo() => Send(Module_40.write_40_1());

    /// <summary>Before its level there is no trail to be told of.</summary>
    [At(LevelGained.Adventure)]
    private void AskOnceOpen()
    {
        if (ActiveAdventures is not [_, ..] && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_ADVENTURE, false)) ApplyAdventureInfo();
    }

    public void ApplyAdventureDo(int adventureId) =>
        SendOnce(Module_40.write_40_2((uint)adventureId, LingBaoGroupMode.Instance.GetGroupPTrumpSetList(TRUMP_GROUP_TYPE.DOU_ZHAN_FA_CHANG)));

    public void SendAdventureResult(byte result, ushort time, uint hpRate, List<PAdventurePet> petHpRate)
    {
        if (IsReported) return;
        IsReported = true;
        this.hpRate = hpRate;
        rounding = MidpointRounding.ToZero;
        AdventureMainView.Existing?.UpdateHp();
        RemainTime = time;
        Send(Module_40.write_40_3(result, time, hpRate, petHpRate));
    }

    public void ApplyAdventureReset() => SendOnce(Module_40.write_40_4());

    public void ApplyAdventureReward(uint adventureId) => SendOnce(Module_40.write_40_5(adventureId));

    /// <param name="type">0 for the next stage, 1 for all that are left.</param>
    public void Sweep(byte type) => SendOnce(Module_40.write_40_6(type));

    public void AdventureRecoverHp() => SendOnce(Module_40.write_40_7());

    public void SetMyAdventureInfo(AdventureInfoMsg_40_1 info)
    {
        RemainTime = info.adventureTime;
        RestTimes = info.restTimes;
        AdventureState = info.adventureState;
        Price = info.price;
        OldLevel = info.level;
        ActiveAdventures = [.. info.activeAdventures.OrderBy(static stage => stage.adventureId)];
        CanMopUp = info.canMopUp == 1 && info.adventureState != Finished;
        hpRate = info.hpRate;
        rounding = MidpointRounding.ToEven;
        if (AdventureView.Existing is { IsOpened: true, gameObject: { } window })
        {
            window.SetActive(true);
            AdventureMainView.Instance.UpdteRestTimes(RestTimes);
            Redraw();
        }
        DataUpdate(UPDATE_ADVENTUREINFO);
    }

    public void UpdateMyAdventureInfo(List<PAdventureInfo> changed)
    {
        ActiveAdventures = ActiveAdventures?.ConvertAll(stage => changed.Find(other => other.adventureId == stage.adventureId) ?? stage);
        Redraw();
    }

    public void GetReward(AdventureGetRewardMsg_40_5 msg)
    {
        ActiveAdventures?.Find(stage => stage.adventureId == msg.adventureId)?.rewardState = ChestOpened;
        Redraw();
    }

    public void UpdateVserAttr(PRobot vsInfo)
    {
        IsReported = false;
        BuildOpponent(vsInfo, static copy => copy.Name = AdventureInfoView.Existing?.PAdventureInfo?.name ?? copy.Name);
    }

    private void Redraw() => AdventureMainView.Existing?.UpdateAdventures(ActiveAdventures ?? []);
}
