namespace com.game.module.Zone;

// The owner's sign of the zodiac, and its picker.
public sealed partial class PersonalZoneView
{
    private const int Signs = 12;

    [Child("constellationName")] private Label lbl_constName;
    [Child("constellationView")] private SceneObject constView;
    [Child("btn_constellation")] private Button btn_constSelect;
    [Child("constellationView/Grid/{0}", Signs)] private Toggle[] consteToges;

    /// <summary>The number of the sign; empty for none.</summary>
    private string curConstName = "";

    private int? Sign => int.TryParse(curConstName, out var sign) && sign is >= 0 and < Signs ? sign : null;

    private static string NameOfSign(int sign) => Word($"PersonalZoneView_{1100 + 100 * sign}");

    private void InitConstellations()
    {
        foreach (var (sign, entry) in consteToges.Index())
        {
            entry.Object.Get<Label>("label")!.Text = NameOfSign(sign);
            entry.OnChange.Add(() =>
            {
                if (entry.Value) ShowConstellation($"{sign}");
            });
        }
        OnClick("btn_constellation", () =>
        {
            constView.SetActive(!constView.ActiveSelf);
            if (Sign is { } sign) consteToges[sign].Value = true;
        });
        OnClick("constellationView/btn_close", closeConstellationView);
        OnClick("constellationView/bg", closeConstellationView);
        constView.SetActive(false);
    }

    private void ShowConstellation(string number)
    {
        curConstName = number;
        lbl_constName.Text = Sign is { } sign ? NameOfSign(sign) : Word("PersonalZoneView_2300");
    }

    private void closeConstellationView()
    {
        constView.SetActive(false);
        if (Sign != null && curConstName != Mode.constName) Control.SetCity(curConstName);
    }
}
