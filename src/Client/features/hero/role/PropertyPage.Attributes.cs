using static com.game.consts.PropertyConst;

namespace com.game.module.Role;

// The side of the card with the numbers.
public abstract partial class PropertyPage<T>
{
    [Child("right/property")] private SceneObject property;
    [Child("right/property/baseAttr/{0}", 2, From = 1)] private Label[] baseAttr;
    [Child("right/property/elementAttr/{0}", 2, From = 1)] private Label[] elementAttr;
    [Child("right/property/showFiveViewBtn")] private Button showElementTips;
    [Child] private SceneObject elementTips;
    [Child("elementTips/txt/pro")] private Label labTipsProperty;
    [Child("elementTips/btn_close")] private Button closeElementTips;
    [Child("elementTips/mask")] private UIWidgetContainer behindElementTips;

    private void ShowAttributes(RoleFacts who)
    {
        var role = who.Attributes;
        var isPhysical = role.AttType == AttType.phy;
        baseAttr[0].Text = string.Join('\n', Lines(hp, mp), Attack(role, isPhysical), Lines(def_p, def_m, isPhysical ? hurt_p : hurt_m, hurt_final, fatal));
        baseAttr[1].Text = Lines(luck, hit, dodge, crit, flex, hurt_re_p, hurt_re_m, defFatal);
        elementAttr[0].Text = Lines(hurt_ice_frost, def_ice_frost, hurt_fire_wall, def_fire_wall, hurt_thunder, def_thunder);
        elementAttr[1].Text = Lines(ratio_ice_frost, ratio_fire_wall, ratio_thunder);
        labTipsProperty.Text = string.Join('\n',
            Share(ratio_ice_frost, who.Elements.Ice), Share(ratio_fire_wall, who.Elements.Fire), Share(ratio_thunder, who.Elements.Thunder));
        ElementBar.Show(property, "bg/icon", role);
        ElementBar.Show(elementTips, "sliderBg/icon", role);

        string Lines(params PropertyConst[] attributes) => string.Join('\n', attributes.Select(one => VoUtils.RoleAttrFormat(role, (int)one, true)));

        string Share(PropertyConst element, int pieces) => $"{Lines(element)}[09C600]        (1+{pieces})[-]";
    }

    private static string Attack(BaseRoleVo role, bool isPhysical)
    {
        var (name, least, most) = isPhysical ? ("RoleView.AttrP", role.AttPMin, role.AttPMax) : ("RoleView.AttrM", role.AttMMin, role.AttMMax);
        return ColorUtils.SetTextColor(
            Word(name) + "：", $"{VoUtils.GetStringValue(least)}-{VoUtils.GetStringValue(most)}", ColorConst.Color4_format, ColorConst.Color1_format);
    }
}
