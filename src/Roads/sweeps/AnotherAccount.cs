using Lanternvale.PracticeServer;

namespace Lanternvale.Roads;

/// <summary>
/// A veteran opens every panel, ticks its boxes and fills its fields; then a newcomer signs in. The game must remember no more than it does
/// of a newcomer in a fresh program.
/// </summary>
internal sealed class AnotherAccount : Sweep
{
    private const string Scribble = "42";

    /// <summary>Where nothing lies that a player did, each with the reason.</summary>
    private static readonly string[] OfNoPlayer =
    [
        // the design's tables, and what has been worked out from them or from the program
        "BaseDataMgr.", "TrumpLogic.SysTrump", "UrlUtils.SkillEffects", "Upkeep.", "LuaRuntime.", "LuaConversion.", "MemberTable.", "ClassNames.",
        // at hand for whoever needs it next
        "AssetManager.", "CommonEffectControler.controlers", "EffectMgr.Instance.keysOfPaths", "AutoRoad.astar.", "MessageManager._errorInstance",
        "NPCBustMgr.instance.bustRoot", "RulesView.instance.visible", "Questions.dialogs", "WaitingView.",
        // the device has seen the newcomer before
        "LocalVarManager.cache", "LoginMode.instance.LogInNum", "MallMode.instance.IsChangeList", "SystemSettingMode.instance.GameQuality",
        // the way to the server, and the program's own log
        "AppNet.gameNet", "AppNet.port", "AppNet.uniq", "NetSocket.", "LoginControl.", "SelectServerMode.instance.server", "AppStart.", "ClientLog.",
        // numbers that only have to differ from each other
        "ChatVoFactory.chatVoId", "DisplayCreater.DropID", "MessageView.Index", "ViewManager.BandZ",
        // these lie in their own places too
        "Singletons.",
        // passers-by do as they like
        "AppMap.Instance.objectList", "AppMap.Instance.playerList", "PlayerMgr.",
    ];

    public override void Play()
    {
        Begin(isVeteran: false, isBeforeTheWorld: true);
        Trip.SignInAnew(new(IsVeteran: false));
        var fresh = Remember();
        Trip.SignInAnew(new(IsVeteran: true));
        KeepWhatIsOpen();
        foreach (var panel in Sweeps.Panels.Select(static panel => new Door(panel)).Where(static door => !door.IsBeforeTheWorld)) LeaveTraces(panel);
        Trip.SignInAnew(new(IsVeteran: false));
        Faults.During = "";
        foreach (var difference in Remember().DifferencesFrom(fresh)) Faults.Add(difference);
    }

    /// <summary>Neither how often something has ended nor the second that a button of the bar has counted down to is anybody's.</summary>
    private static Memories Remember() => new(static path =>
        OfNoPlayer.Any(path.StartsWith) || path.EndsWith(".ended", StringComparison.Ordinal) || path.EndsWith("].shown", StringComparison.Ordinal));

    private void LeaveTraces(Door door)
    {
        var known = Faults.Found.Count;
        try
        {
            door.Open(Trip);
            if (door.Root is { } root)
            {
                foreach (var input in root.GetAllBelow<TextInput>()) input.Text = Scribble;
                foreach (var toggle in root.GetAllBelow<Toggle>()) toggle.Value = !toggle.Value;
                Trip.Settle();
            }
            AwaitRest();
            door.Close(Trip);
            Tidy();
        }
        catch (Exception) { } // what a panel lacks, the sweep that presses everything tells
        Faults.Found.RemoveRange(known, Faults.Found.Count - known); // the other sweep's business
    }
}
