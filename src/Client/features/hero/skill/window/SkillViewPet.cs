/*
 * Shows a talent by two descriptions instead of columns of values, and asks TrumpControl to raise
 * it. Pets gathered in the sorted list are drawn anew by ShowPets after each addition. A reset
 * empties that list, so pets must be added after it.
 */
namespace com.game.module.Skill;

/// <summary>The talents of pets, raised with points. The page lists none by itself; scripts may, with <see cref="CreatePetSkillItem"/>.</summary>
public sealed partial class SkillViewPet : SkillBaseView
{
    private const uint SkillPoints = 900005;

    /// <summary>
    /// Ordered by the index the caller gives, not by arrival; a second pet at the same index
    /// replaces the first.
    /// </summary>
    private readonly SortedList<int, (TrumpVo? Own, SysTrumpVo Row)> pets = [];

    public override SkillViewType skillViewType => SkillViewType.Pet;

    public override void ResetSkillList()
    {
        pets.Clear();
        ShowPets();
    }

    public void CreatePetSkillItem(TrumpVo? petVO, SysTrumpVo sysPetVO, int index)
    {
        pets[index] = (petVO, sysPetVO);
        ShowPets();
    }

    public override void UpdateSkillInfo(object? skillObj)
    {
        // Done before the early return, so a pet without a talent also loses the columns and gets
        // its buttons set.
        ShowValues(false);
        lab_needLvl.Object.SetActive(false);
        btnStateUpdate();
        // The grid is laid out after btnStateUpdate, which may show or hide one of its buttons.
        // While a guide is open they keep their places.
        if (GuideView.Existing is not { IsOpened: true }) btnGrid.Reposition();
        if (skillObj is not SysSkillBaseVo talent) return;
        var next = SkillViewListItem.NextOf(talent);
        ShowHeading(talent.skill_lvl, talent.name, Word("SkillViewPet_100") + talent.desc);
        lab_nextSkillDesc.Text = next == null ? Word("SkillViewPet_300") : Word("SkillViewPet_200") + next.desc;
        ShowCost(SkillPoints, (uint)talent.point, SkillViewLogic.IsSkillPointEnough(talent));
        costBG.SetActive(next != null);
    }

    public override void OnUpgradeClick()
    {
        // Each check that fails tells the player why, CheckSkillCanUpgrade by itself. Both a pet
        // that is not owned and one without a talent stop at the first.
        if (selectItemView is not { petVO: { } pet, skillVO: SysSkillBaseVo talent }) MessageManager.Show(Word("SkillViewPet_400"));
        else if (!SkillViewLogic.CheckSkillCanUpgrade(talent)) return;
        else if (!SkillViewLogic.IsSkillPointEnough(talent)) MessageManager.Show(Word("SkillViewPet_500"));
        else TrumpControl.Instance.SendUpSkill(pet.trumpId);
    }

    public void OnResetSkillPointClick()
    {
        if (selectItemView is { petVO: null }) MessageManager.Show(Word("SkillViewPet_600"));
    }

    private void ShowPets() => Fill(pets.Values, static (row, pet) => row.SetPetInfo(SkillViewType.Pet, pet.Row, pet.Own));
}
