namespace com.game.module.Trump;

/// <summary>What the panels of treasures write and show alike.</summary>
internal static class TrumpWords
{
    public const byte AsTreasure = (byte)ItemType.Trump;

    public static string Line(PropertyConst attribute, object value) => $"{VoUtils.GetRoleAttr((int)attribute)}：{value}\n";

    /// <summary>The attributes that a treasure has, but for two that mean nothing to a player.</summary>
    public static IEnumerable<KeyValuePair<PropertyConst, ulong>> Told(this TrumpVo trump) =>
        trump.AllAtts.Where(static one => one.Value != 0 && one.Key is not (PropertyConst.revenge or PropertyConst.combo));

    /// <summary>A treasure, or a figure of the track, at the angle and height that suit it.</summary>
    public static void ShowTreasure(this ModelStage stage, TrumpVo trump) => stage.Show(
        ready => Exhibits.Pet(trump.pTrump!, ready),
        new(Angle: trump.SysAdvance?.show_angle ?? trump.SysTrump?.show_angle ?? 180, Height: TrumpView.ModelDisplayYOffset(trump.trumpId)));

    /// <summary>Fills the cells "skill1" and so on, and hides those that are left over.</summary>
    /// <param name="tell">What a tap on a cell does, given the skill and its place from 1.</param>
    public static void ShowSkills(this SceneObject cells, TrumpVo trump, bool greysClosed = false, Action<TrumpNormalSkillVo, int>? tell = null)
    {
        for (var place = 1; cells.Find($"skill{place}") is { } cell; place++)
        {
            var (skill, number) = (trump.normalSkillList.ElementAtOrDefault(place - 1), place);
            cell.SetActive(skill != null);
            if (skill == null) continue;
            TrumpLogic.setSkillItem(skill.skillInfo, cell, greysClosed && !skill.isOpen, false);
            cell.Get<UIWidgetContainer>()!.onClick = tell == null ? null : _ => tell(skill, number);
        }
    }
}
