/*
 * Checks a binary skill tree of three levels whose four leaves carry buffs. Each test gets a fresh
 * tree with node values from 1 to 4; one looks at how it is built, the other at strikes that
 * enable nodes from the root down.
 */
namespace Zone.Tests.MixSkills;

public class MixSkillTreeTests : ZoneTest
{
    readonly MixSkillTree tree = new(1, 4, 3, [11, 12, 13]);

    [Fact]
    public void Leaves_get_the_buffs_in_order_and_siblings_differ()
    {
        Assert.Equal(7, tree.ToList.Count);
        Assert.Equal([11, 12, 13, 0], tree.ToList.FindAll(node => node.IsLeaf()).ConvertAll(leaf => leaf.BuffId));
        Assert.All(tree.ToList, node => Assert.NotEqual(node.Value, tree.GetBrotherNode(node)?.Value));
    }

    [Fact]
    public void Only_one_path_lights_up()
    {
        var (left, right) = (tree.Root.Left!, tree.Root.Right!);
        // The remainder plus one turns the root's value into a different one from 1 to 4, for
        // example 4 into 1, so this strike must miss.
        Assert.Null(tree.EnbaleNodeByValue(tree.Root, tree.Root.Value % 4 + 1));
        Assert.Same(tree.Root, tree.EnbaleNodeByValue(tree.Root, tree.Root.Value));
        Assert.Same(right, tree.EnbaleNodeByValue(tree.Root, right.Value));
        // From here on the left branch is closed, whatever strikes.
        for (var job = 1; job <= 4; job++)
            tree.EnbaleNodeByValue(tree.Root, job);
        Assert.False(left.Enabled || left.Left!.Enabled || left.Right!.Enabled);
        Assert.Same(right, tree.CheckEnbaledLeaf(tree.Root)!.Parent);
    }
}
