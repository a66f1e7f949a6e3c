using com.game.module.main;
using com.game.module.Story;

namespace com.world.bases;

// Some places of dungeons have a story that begins when the player comes there for the first time.
public partial class MeControler
{
    private bool _PlayHeroArriveStoryPlaying;

    public void PlayHeroArriveStory()
    {
        var map = MapParser.Instance;
        if (MapControl.Existing?.CanPlayCopyStory(map.MapId) != true) return;
        var place = Place * TileConstant.TILE_SIZE3D;
        if (!StoryControl.Instance.PlayHeroArriveStory(map.MapResouceId, new(place.X, place.Y, 0), PlayHeroArriveStoryCallback)) return;
        _PlayHeroArriveStoryPlaying = MapMode.InStory = true;
        MonsterMgr.CanSetAi = false;
    }

    public void PlayHeroArriveStoryCallback()
    {
        if (!_PlayHeroArriveStoryPlaying) return;
        _PlayHeroArriveStoryPlaying = MapMode.InStory = false;
        MainView.Instance.OpenView();
        MonsterMgr.CanSetAi = true;
    }
}
