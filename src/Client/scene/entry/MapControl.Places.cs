using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// What the core asks of the scene.
public sealed partial class MapControl
{
    [At(Moment.Ready)]
    private static void Install()
    {
        // Much happens at once on these maps: it is spread over frames.
        NetSocket.MessagesPerPoll = static () => MapType switch { CITY_MAP => 4, COPY_MAP => 1, _ => 0 };
        ViewManager.EnableMainCamera = static isOn =>
        {
            if (MyCamera.Current is { IsDestroyed: false } camera) camera.Get<Camera>()?.Enabled = isOn;
        };
        ViewManager.IsHiddenForBattle = static root => Existing?.hideList.ContainsKey(root) == true;
        GameDownLoadingManager.IsResting = static () => MapMode.Instance.IsFirstInToScene;
        UIGuideConst.WalkToNpc = WalkToNpc;
    }

    /// <summary>The player drops what it is doing and sets out.</summary>
    public static void WalkToNpc(uint npc)
    {
        (Hero?.AiController as MeAiController)?.SetHalfAi(false);
        Hero?.ACTControler?.SetImmediately("idel");
        AutoRoad.MoveToNpc(npc, false);
    }

    /// <summary>Somebody has another name now; answers whether it stands over a head.</summary>
    public static bool Rename(ulong id, string name)
    {
        if (AppMap.Instance.GetPlayer(id) is not { playerVo: { } player } display) return false;
        player.Name = name;
        if (display.Controller is not { GoName: { IsDestroyed: false } }) return false;
        display.ResetName(name);
        return true;
    }
}
