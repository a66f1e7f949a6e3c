namespace com.game.module.StarMaze;

[Unbuilt]
public sealed partial class StarMazeActivityView : BaseView<StarMazeActivityView>;
