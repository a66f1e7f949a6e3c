/*
 * Shows the town through MapLook and opens both maps over it. Show returns at once, while the Open
 * coroutine waits for the camera to run before it places the small map's panel and opens the two
 * views. Try checks that they are open, then closes them.
 */
using System.Collections;
using com.game.module.Map;
using com.game.Public.core;
using com.world.bases;
using Lanternvale.Engine;
using Lanternvale.Engine.UI;

namespace Lanternvale.Looks;

/// <summary>The large map and the small one, over the town.</summary>
public sealed class MapPanelLook : Look
{
    public override void Show()
    {
        new MapLook().Show();
        CoroutineManager.StartCoroutine(Open());
    }

    public override IEnumerable Try(Visitor visitor)
    {
        // The wait ends after 300 frames at the latest, so a map that does not open fails the
        // checks below instead of hanging the visit.
        for (var frame = 0; frame < 300 && !SubCurMapView.Instance.IsOpened; frame++) yield return null;
        visitor.Expect(MapView.Instance.IsOpened && SubCurMapView.Instance.IsOpened, "the large map is open");
        visitor.Expect(SmallMapView.Instance.IsOpened, "the small map is open");
        SmallMapView.Instance.CloseView();
        MapView.Instance.CloseView();
        visitor.Expect(!SubCurMapView.Instance.IsOpened, "its tabs close with the large map");
    }

    private static IEnumerator Open()
    {
        while (MyCamera.Instance is not { IsRuning: true }) yield return null;
        var corner = SceneObject.Copy(InterfaceArt.Template("Map/SmallMap"), ViewTree.go);
        corner.GetOrAdd<Panel>();
        corner.Transform.LocalPosition = new(394, 254, 0);
        SmallMapView.Instance.gameObject = corner.Find("map");
        SmallMapView.Instance.OpenView();
        MapView.Instance.OpenView();
    }
}
