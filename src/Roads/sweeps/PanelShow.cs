namespace Lanternvale.Roads;

/// <summary>Shows one panel with a veteran's data, for a picture or to be tried by hand.</summary>
public static class PanelShow
{
    /// <param name="template">Such as "Bag/BagView". One that no panel uses is shown as it is written.</param>
    /// <param name="then">Runs when the panel stands. The person at the window has the pointer then, and the server follows the frames.</param>
    public static Script Of(string template, IInputSource person, Action then) => Script.Of(template, () => new Showing($"UI/{template}.assetbundle", person, then));

    private sealed class Showing(string address, IInputSource person, Action then) : Sweep
    {
        public override void Play()
        {
            // Without a game a panel's template cannot be asked for, but it is mostly named after its class.
            var isEarly = Sweeps.Panels.Any(panel => address.EndsWith($"/{panel.Name}.assetbundle", StringComparison.Ordinal) && new Door(panel).IsBeforeTheWorld);
            Begin(isVeteran: true, isEarly);
            if (Sweeps.Panels.Select(static panel => new Door(panel)).FirstOrDefault(door => door.Panel.url == address) is { } found) found.Open(Trip);
            else AssetManager.Instance.LoadAsset<SceneObject>(address, ShowPlainly);
            Wait(1);
            Trip.HandOver(person);
            then();
        }

        private static void ShowPlainly(SceneObject? template)
        {
            if (template != null) SceneObject.Copy(template, ViewTree.go).SetLayer(Layers.TopUI);
        }
    }
}
