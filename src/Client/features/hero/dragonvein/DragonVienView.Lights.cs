using System.Numerics;
using static com.game.module.DragonVein.DragonVienMode;

namespace com.game.module.DragonVein;

// The ten lights, and how a new one comes on: the line that leads to it fills first.
public sealed partial class DragonVienView
{
    private const int FillSteps = 10;
    private const float FillEvery = 0.01f;
    private const string NameColour = "[fe7412]{0}[-]", ValueColour = "[ffbd60]{0}[-]", Green = "[6cd000]";

    private static readonly Vector3 BelowLight = new(0, -70, 0);

    [Child("Equipt/{0}", Lights, From = 1)] private SceneObject[] objectList;
    [Child] private SceneObject nextatt;
    [Child("nextatt/label")] private Label nextGain;

    /// <summary>The revolution and the next light as they are on the screen.</summary>
    private (int Revolution, int Next) shown;

    /// <summary>The line that is filling, and how far it has come.</summary>
    private ProgressBar? CurSlider;
    private int filled;

    private bool PlayerEnd => CurSlider == null;

    /// <summary>Says below a light what it will give; none hides that.</summary>
    public void UpdateNextAtt(SceneObject? parent)
    {
        nextatt.SetActive(parent != null);
        if (parent == null) return;
        nextatt.SetParent(parent);
        nextatt.Transform.LocalPosition = BelowLight;
        nextGain.Text = Mode.CurVo is { attr: [var attribute, var value, ..] }
            ? ColorUtils.GetColorText(Green, Word("DragonVienView_400")) + Attribute(attribute, value, " + ")
            : "";
    }

    private void ShowLights()
    {
        shown = (Mode.Revolutions, Mode.LightsPostion);
        for (var position = 1; position <= Lights; position++)
        {
            var isLit = position < shown.Next;
            Node(position).Find("hightlight")!.SetActive(isLit);
            Node(position).Get<ProgressBar>("zhi")?.Value = isLit ? 1 : 0;
            ShowGain(position, "+");
        }
        UpdateNextAtt(shown.Next <= Lights ? Node(shown.Next) : null);
    }

    private void Follow()
    {
        if (PlayerEnd && (Mode.Revolutions, Mode.LightsPostion - 1) == shown) UpDragon();
        else UpdateInit();
    }

    private void UpDragon()
    {
        UpdateCost();
        ShowGain(shown.Next, " + ");
        CurSlider = Node(shown.Next).Get<ProgressBar>("zhi");
        filled = 0;
        if (CurSlider == null) UpdateInit();
        else WhileOpen.Every(FillEvery, SliderTween, count: FillSteps);
    }

    private void SliderTween()
    {
        CurSlider!.Value = (float)++filled / FillSteps;
        if (filled == FillSteps) UpdateInit();
    }

    /// <summary>A light that has never been on names its attribute all the same.</summary>
    private void ShowGain(int position, string separator)
    {
        var gained = Mode.Gained(position);
        var label = Node(position).Get<Label>("att")!;
        if ((gained ?? Step(Mode.Revolutions, position)) is not { attr: [var attribute, var value, ..] } step) label.Text = "";
        else label.Text = Attribute(attribute, gained == null ? 0 : value, separator)
            + (BonusOf(step) is var percent and not 0 ? ColorUtils.GetColorText(Green, $"(+{percent}%)") : "");
    }

    private SceneObject Node(int position) => objectList[position - 1];

    private static string Attribute(int attribute, int value, string separator) =>
        VoUtils.RoleAttrFormat(attribute, (ulong)value, true, true, false, separator, NameColour, ValueColour, false);
}
