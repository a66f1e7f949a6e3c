using System.Numerics;

namespace com.game.module.Copy;

/// <summary>Hears the server about dungeons, and ends them.</summary>
public sealed partial class CopyControl : BaseControl<CopyControl>
{
    private const int TrailCoins = 200;
    private const float SecondsATile = 0.05f;

    /// <summary>The last sweep, for the rules of <see cref="SweepResult"/>.</summary>
    public DungeonMopUpMsg_8_15 SweepReply { get; private set; } = new();

    private static CopyPointMode Points => CopyPointMode.Instance;

    [At(FirstEntry.Dungeons)]
    public void GetCopyInfo()
    {
        Points.ApplyCopyInfo(0);
        CopyMode.Instance.ApplyAllStartsInfo();
    }

    public void CopyEnd(bool normalEnded, bool isFirstPassed)
    {
        CopyMode.Instance.openCopyViewFlag = false;
        MapMode.AutoChangeMap = false;
        MapMode.DisableInput = false;
        StoryBeforeExitCopySceneEnd();
    }

    public void StoryBeforeExitCopySceneEnd() => CopyMode.Instance.ApplyQuitCopy();

    /// <param name="reason"><see cref="CopyFailView.Lost"/> or <see cref="CopyFailView.Fallen"/>.</param>
    public void OpenCopyFailView(int reason, int remaindReliveCount)
    {
        StoryMode.Instance.DataUpdate(StoryMode.FORCE_STOP_STORY);
        if (CopyFailView.Existing is not { IsOpened: true }) SpeechMgr.Instance.PlayFailedSpeech();
        CopyFailView.Instance.show(reason, remaindReliveCount);
    }

    /// <summary>Lays a trail of coins from the player to the gate that has opened.</summary>
    public void CreateMoney()
    {
        if (AppMap.Instance.me?.Controller is not { } hero || MapParser.Instance.GetBarrierVo(MeVo.instance.monWave) is not { } gate) return;
        Vector2 from = new(hero.Transform.Position.X, hero.Transform.Position.Z), to = new(gate.openPtX, gate.openPtZ);
        if (AutoRoad.GetAstar().FindPath(from * TileConstant.TILE_SIZE3D, to * TileConstant.TILE_SIZE3D, 1, false) is not { Count: >= 3 } path) return;
        for (var i = 1; i < path.Count; i += 2)
        {
            var at = path[i] * TileConstant.TILE_SIZE;
            Timers.After((i - 1) * SecondsATile, () =>
            {
                if (MapParser.Instance.MapVo?.type == MapTypeConst.COPY_MAP) DisplayCreater.CreateMoneyDrop(TrailCoins, at.X, at.Y, false);
            });
        }
    }

    private void Fun_8_2(INetData data) => Points.UpdateCopyInfo(data.Read<DungeonMapInfoMsg_8_2>().info);
    private void Fun_8_3(INetData data) => Points.UpdateCopysInfo(data.Read<DungeonGroupInfoMsg_8_3>());
    private void Fun_8_8(INetData data) => MapControl.Instance.ChangeDungeonLeftTime(data.Read<DungeonInfoMsg_8_8>().expire);
    private void Fun_8_6(INetData data) => Refused(data.Read<DungeonPauseMsg_8_6>().code);

    private void Fun_8_7(INetData data)
    {
        var message = data.Read<DungeonResumeMsg_8_7>();
        Refused(message.code);
        MapControl.Instance.ChangeDungeonLeftTime(message.remainTime);
    }

    private void Fun_8_13(INetData data) => Points.UpdateSuperHardCount(data.Read<DungeonDungeonCountMsg_8_13>());

    private void Fun_8_15(INetData data)
    {
        var message = data.Read<DungeonMopUpMsg_8_15>();
        if (Refused(message.code)) return;
        SweepReply = message;
        Moments.RunFirstMatch<SweepResult>();
    }

    private void Fun_8_16(INetData data) => IfGranted(data.Read<DungeonGetMopUpRewardMsg_8_16>(), message => Points.ShowSweepReward(message.reward));

    private void Fun_8_25(INetData data)
    {
        Refused(data.Read<DungeonResetDungeonCountMsg_8_25>().code);
        Points.DungeonMapInfo(0);
    }

    private void Fun_8_26(INetData data) => IfGranted(data.Read<DungeonGetAllstarsRewardMsg_8_26>(), CopyMode.Instance.UpdateGetAllstarsReward);
    private void Fun_8_28(INetData data) => CopyMode.Instance.UpdateAllStartsInfo(data.Read<DungeonAllstarsInfoMsg_8_28>());

    /// <summary>The monsters are their own answer.</summary>
    private void Fun_8_44(INetData data) { }

    private void Fun_8_45(INetData data)
    {
        MeVo.instance.monWave = (byte)data.Read<DungeonPassMonWaveMsg_8_45>().wave;
        MapElemsMgr.Instance.DoBarriersLogic();
        CreateMoney();
    }

    /// <summary>A refusal that names the difficulty tells its counts all the same.</summary>
    private void Fun_8_63(INetData data)
    {
        var message = data.Read<DungeonBuyEnterCountMsg_8_63>();
        if (!Refused(message.code) || message.type != 0) Points.UpdateTimes(message);
    }

    [At(SweepResult.DailyOrStones)]
    private bool OfferDailyDouble()
    {
        if (!DailyDungeonMode.Instance.IsDailyDungeon(SweepReply.mapid) && !FiveRefineMode.Instance.IsStrenStoneMap(SweepReply.mapid)) return false;
        Points.UpdateSweepDoubleReward(SweepReply);
        return true;
    }

    [At(SweepResult.Chapter)]
    private bool OfferChapterDouble()
    {
        if (!Points.isMaterialCopy(SweepReply.mapid)) return false;
        Points.UpdateCopyDoubleReward(SweepReply);
        return true;
    }

    [At(SweepResult.Plain)]
    private void ShowSweep() => Points.UpdateFastFightAward(SweepReply);
}
