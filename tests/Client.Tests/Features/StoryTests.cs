/*
 * Checks the story table, the action scripts and the guide steps, which are read from XML.
 * ReadTable turns triggers into entries, and StoryExits is then given an event and returns the
 * entry that answers it, or null. The constructor fixes the player at level 30 with 100 of 500
 * health, the numbers the conditions are compared with. Field supplies the scene and is disposed
 * after each test.
 */
using com.game.module.Guide;
using com.game.module.Story;
using com.game.Public.core;
using com.game.vo;
using Lanternvale.Engine;
using Lanternvale.Tests.Scene;

namespace Lanternvale.Tests.Features;

public sealed class StoryTests : IDisposable
{
    private readonly Field _field = new();
    private readonly StoryMode _mode = new();

    public StoryTests()
    {
        MeVo.instance.Level = 30;
        MeVo.instance.Hp = 500;
        MeVo.instance.CurHp = 100;
    }

    public void Dispose() => _field.Dispose();

    /// <summary>
    /// Conditions do not add up: a later one takes the place of an earlier one, so born fails when
    /// scene and monster come in two elements. At level 30 the value 31 decides, not the 9. An area
    /// needs two corners and includes its edges: (30, 20) lies on the border of 10,20 to 30,40 but
    /// outside 29,40. The marriage trigger ignores its condition.
    /// </summary>
    [Theory]
    [InlineData("level_up", "", true)]
    [InlineData("level_up", "<condition comparator='>=' value='30'/>", true)]
    [InlineData("level_up", "<condition comparator='>' value='30'/>", false)]
    [InlineData("level_up", "<condition comparator='<' value='9'/><condition value='31'/>", true)]
    [InlineData("level_up", "<condition comparator='!' value='30'/>", false)]
    [InlineData("quest_add", "<condition value='7'/>", true)]
    [InlineData("quest_add", "<condition value='7'/><condition/>", false)]
    [InlineData("quest_finished", "<condition value='7'/>", false)]
    [InlineData("fight_stage", "<condition sceneId='1' stageId='2' monsterId='3'/>", true)]
    [InlineData("fight_stage", "<condition sceneId='1' stageId='9' monsterId='3'/>", false)]
    [InlineData("start_stage", "<condition sceneId='1' stageId='2'/>", false)]
    [InlineData("born", "<condition sceneId='1' monsterId='3'/>", true)]
    [InlineData("born", "<condition sceneId='1'/><condition monsterId='3'/>", false)]
    [InlineData("hp_change", "<condition id='-1' comparator='<=' value='100'/>", true)]
    [InlineData("hp_change", "<condition id='-1' comparator='<' value='100'/>", false)] // the level would do
    [InlineData("hp_change", "<condition roleType='monster' id='3' comparator='>=' value='0'/>", false)] // it is not in the scene
    [InlineData("hero_arrive_area", "<condition sceneId='1' value='[10,20]|[30, 40]'/>", true)]
    [InlineData("hero_arrive_area", "<condition sceneId='1' value='10,20|29,40'/>", false)]
    [InlineData("hero_arrive_area", "<condition sceneId='1' value='30,20'/>", false)]
    [InlineData("marriage_start2", "<condition comparator='>' value='99'/>", true)]
    [InlineData("marriage_start1", "", false)]
    public void A_trigger_answers_its_own_kind_of_event(string type, string conditions, bool answers)
    {
        Read($"<trigger type='{type}' scriptName='s'>{conditions}</trigger>");
        ScriptBaseEntry[] events =
        [
            new ScriptLevelUpEntry(), new ScriptReveiveTaskEntry { TaskId = "7" }, new ScriptMarry2(), new ScriptBorn { SceneId = "1", monsterId = "3" },
            new ScriptFightStageEntry { SceneId = "1", StageId = "2", MonsterId = "3" }, new ScriptHeroArriveAreaEntry { SceneId = "1", Position = new(30, 20, 0) },
            new ScriptHpChangeEntry { Id = "-1" }, new ScriptHpChangeEntry { RoleType = "monster", Id = "3" },
        ];
        // The one trigger is offered each of the events, and the count must be exactly 1 or 0.
        // This also catches a trigger that answers an event of another kind.
        Assert.Equal(answers ? 1 : 0, events.Count(happened => _mode.StoryExits(happened) != null));
    }

    /// <summary>
    /// The later of two fitting triggers wins until the flag under its script name is set; then the
    /// earlier one returns, because repeat lets it play despite its own flag. Asking by name finds
    /// the entry even when it has been played. The unknown type is skipped without an error.
    /// </summary>
    [Fact]
    public void The_last_trigger_that_may_still_play_wins()
    {
        Read("<trigger type='level_up' scriptName='always' repeat='TRUE'/><trigger type='unknown'/><trigger type='level_up' scriptName='once'/>");
        Read(""); // leaves the table as it is
        Assert.Equal("once", _mode.StoryExits(new ScriptLevelUpEntry())!.ScriptName);
        LocalVarManager.SetBool("once", true);
        LocalVarManager.SetBool("always", true);
        Assert.Equal("always", _mode.StoryExits(new ScriptLevelUpEntry())!.ScriptName);
        Assert.NotNull(_mode.StoryExits("once"));
    }

    /// <summary>
    /// Triggers are stored as they are read. The one before the fault remains, the exception ends
    /// the reading, and the level_up behind it never gets in.
    /// </summary>
    [Theory]
    [InlineData("<trigger type='level_up' repeat='often'/>")]
    [InlineData("<trigger type='hero_arrive_area'/>")]
    [InlineData("<trigger type='hero_arrive_area'><condition value='1|2,3'/></trigger>")]
    public void The_table_ends_at_a_faulty_trigger(string faulty)
    {
        Assert.Throws<FormatException>(() => Read($"<trigger type='first_pet'/>{faulty}<trigger type='level_up'/>"));
        Assert.IsType<ScriptFirstPet>(Assert.Single(_mode.ScriptEntryList));
    }

    /// <summary>
    /// A script is taken whole or not at all, unlike the table: the valid delay before the faulty
    /// action must not stay in ActionList.
    /// </summary>
    [Theory]
    [InlineData("type='talk'")]
    [InlineData("type='talk_head' text='/a'")]
    [InlineData("type='change' targetType='me'")]
    [InlineData("type='move' block='yes'")]
    [InlineData("type='find_npc' npcId='Moss'")]
    [InlineData("type='guide'")]
    public void A_faulty_action_leaves_no_story(string attributes)
    {
        Assert.Throws<FormatException>(() => _mode.ReadScript($"<script><action type='delay'/><action {attributes}/></script>"));
        Assert.Empty(_mode.ActionList);
    }

    /// <summary>
    /// A number in place of a type name is refused, although Enum.Parse alone would accept one. A
    /// delay of 1.5 is refused as well.
    /// </summary>
    [Theory]
    [InlineData("type='WAIT'")]
    [InlineData("type='6'")]
    [InlineData("type='SAY' delay='1.5'")]
    public void A_faulty_step_is_no_guide(string attributes) =>
        Assert.Throws<FormatException>(() => new GuideScriptEntry().ParseNode(XMLParser.Parse($"<script><action {attributes}/></script>")!.Children[0]));

    /// <summary>
    /// The root element is added here, so an empty argument reads a table without triggers, not an
    /// empty text.
    /// </summary>
    private void Read(string triggers) => _mode.ReadTable($"<triggerTable>{triggers}</triggerTable>");
}
