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
        ViewManager.IsHiddenForBattle = static root => Existing?.hideList.Contains(root) == true;
        GameDownLoadingManager.IsResting = static () => MapMode.Instance.IsFirstInToScene;
    }
}
