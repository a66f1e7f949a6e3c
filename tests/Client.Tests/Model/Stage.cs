using com.game.consts;
using com.game.data;
using com.game.manager;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Tests.Data;
using PCustomDataType;

namespace Lanternvale.Tests.Model;

/// <summary>An empty scene with these design rows; the player has id 1 and level 10. What records do to visible objects is noted down.</summary>
internal sealed class Stage : IDisposable
{
    public Stage(params object[] rows)
    {
        Headless.Start();
        BaseDataMgr.instance.init(BaseDataMgrTests.Store(rows).data!);
        MeVo.ClearInstance();
        Me.Id = 1;
        Me.Level = 10;
        MapParser.Instance.MapVo = null;
        Me.DataUpdated += (_, code) => Notes.Add($"me {code}");
    }

    public List<string> Notes { get; } = [];

    public static MeVo Me => MeVo.instance;

    /// <summary>Gives a record a visible object and a controller.</summary>
    public Mover Show(BaseRoleVo vo)
    {
        var mover = new SceneObject("").Add<Mover>();
        mover.Notes = Notes;
        mover.Me = new SeenPlayer(vo, Notes);
        mover.ACTControler = mover.Actions;
        mover.Actions.Notes = Notes;
        vo.Controller = mover;
        vo.DataUpdatedHandler.Add(code => Notes.Add($"record {code}"));
        return mover;
    }

    /// <summary>What was noted since the last time.</summary>
    public string Take()
    {
        var notes = string.Join(", ", Notes);
        Notes.Clear();
        return notes;
    }

    public void Dispose() => MapParser.Instance.MapVo = null;
}

internal sealed class Mover : ActionControler
{
    public List<string> Notes = [];
    public Actions Actions { get; } = new();
    public override SysBuffVo? SetBuffEffect(uint buffID, bool state, bool clear)
    {
        Notes.Add($"{(state ? "show" : "hide")} {buffID}");
        return BaseDataMgr.instance.GetSysBuffVo(buffID, 1);
    }
    public override void StopWalk(bool callEndBack) => Notes.Add("stop");
}

internal sealed class Actions : ActionMgr
{
    public List<string> Notes = [];
    public void Do(int state) => State = state;
    public override void SetImmediately(string actionName) => Notes.Add(actionName);
}

internal sealed class SeenPlayer : PlayerDisplay
{
    private readonly List<string> _notes;

    public SeenPlayer(DisplayVo vo, List<string> notes)
    {
        Vo = vo;
        _notes = notes;
    }

    public override void CheckHide() => _notes.Add("visible");
    public override void ShowFootShadow(bool isShow) => _notes.Add("shadow");
    public override void ChangeBody(PlayerVo vo, bool changeBody, int triggerType, uint attackRadio) => _notes.Add($"body {changeBody}");
    public override SceneObject? InitNameObj() => null;
    public override void SetAtips(byte achieveLvl) { }
    public override void SetCollect(uint collect) => _notes.Add($"carries {collect}");
    public override void SetHook(bool on) { }
    public override void SetLoveName(string? name) { }
    public override void SetMedal(uint medalID) => _notes.Add($"medal {medalID}");
    public override void SetMeditationEffect() { }
    public override void SetScore(uint score) { }
    public override void SetTitleId(List<uint>? list) => _notes.Add($"titles {string.Join(' ', list ?? [])}");
    public override void SetVip(byte vip) => _notes.Add($"vip {vip}");
}
