/*
 * Plain data that pairs an id with a body part's text.
 */
namespace ServerModels;

public class SoulBoneBodyPart
{
    public int Id { get; set; }
    public string BodyPart { get; set; } = "";
}
